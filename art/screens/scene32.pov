/* bake
scene32
scene32_pipe     on scene32  Pipe1=1
scene32_key      on scene32  Key=1
scene32_closed   KeyLidOn=1
scene32_light1   on scene32  lamp near *.6
scene32_light2   on scene32  lamp far *.6
scene32_light3   on scene32  lamp box *.6
*/
// Screen 32: the side room from its door.
#include "side_room.inc"
#include "key_wall.inc"
View(<1.25,1.6,4.62>, <2.55,1.0,8.5>, 68)
SideRoom() KeyWallNear() DryingPlace() SideRoomLamps()
union { object { PinnedPaper(.30, .40, 75) translate <-.15,1.55,0> } object { Streak(.7, .9, DampStain) translate <.35,2.5,0> } rotate -y*90 translate <.705,0,7.25> }
disc { // a stamp on the crate
 0, z, .115 pigment { onion turbulence .05 scale .04 color_map { [.36 rgbt <.22,.02,.02,1>] [.40 rgbt <.22,.02,.02,.15>] [.60 rgbt <.22,.02,.02,.15>] [.64 rgbt <.22,.02,.02,1>] } }
 no_shadow #if (Far) no_image #end translate <.18,.26,.0095> rotate y*-9 translate <1.36,0,7.02>
}
#declare LampColor = <.3,.62,1>; Shine(<1.5,2.2,4.9>, .35, 1.3)
Neglect(.7, 1) AirGlow(<2.87,1.86,8.36>, .35, Warm*.3) LightPool(<2.8,1.3,8.2>, 1.5, <1.7,1.5,1.2>, <1.02,1.05,1.15>)
HotspotGrown("scene32Pipe", object { PipeThing }, .012)
HotspotArea("scene32to33", <1.55,.35,8.4>, <4.1,2.0,8.5>)
HotspotArea("scene32Boots", <2.44,0,7.28>, <2.72,.30,7.70>)
Hotspot("scene32Line", object { DryingLine })
HotspotArea("scene32Heater", <2.76,0,7.28>, <3.10,.34,7.70>)
HotspotArea("scene32RedBoots", <3.14,0,7.28>, <3.42,.30,7.70>)
