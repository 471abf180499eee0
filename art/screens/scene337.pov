/* bake
scene337_closed
scene337_open            on scene337_closed  Open=1
scene337_lid_anim_sheet  on scene337_closed  sprite 15 400x400  Lid=0..1
*/
// Screen 337: the hatch of the cold cellar (355). Under the lid is its lock (326); the game lights the rings.
#include "steam.inc"
View(<-.10,1.72,-1.62>, <.02,.02,.02>, 56)
Neglect(.4, .5) LightPool(<0,.1,0>, 1.0, <1.08,1.08,1.08>, <.58,.68,.82>)
// one looks into their cuffs
#declare CuffHollow = disc { -z*.1055, z, .0295 scale <1,.62,1> translate y*.026 Matt(<.010,.016,.022>) }
#declare MittensThing = union {
 object { MittensThing }
 union { object { CuffHollow rotate y*25 translate -x*.08 } object { CuffHollow rotate <0,-50,-5> translate <.09,.026,.05> } rotate y*20 scale 1.25 translate <-1.0,0,.30> }
}
SteamRoom() SteamLamps()
// low, from the pipes' corridor: rings and rivets stand out
#declare LampColor = <1,.62,.32>;
Gleam(<-2.2,.85,.9>, <0,.06,0>, .8, 50)
#declare LampColor = Warm;
disc { y*.0016, y, 1.62, .9 texture { SteamTiles } // rime in fine needles, densest where the cold comes out
 texture {
  pigment {
   function { min(.999,max(0,1.62-sqrt(x*x+z*z))*1.5*(.30+.45*f_noise3d(x*9,1,z*9)+.22*f_noise3d(x*60,2,z*60))) }
   color_map { [.15 rgbt <.5,.66,.78,1>] [.9 rgbt <.60,.75,.86,.25>] }
  }
  finish { diffuse .9 specular .2 roughness .02 }
 } no_shadow
 }
Hotspot("scene337Hatch", object { HatchHole })
HotspotGrown("scene337to326", union { HatchLid(0) }, .01)
Hotspot("scene337to355", object { HatchHole })
HotspotArea("scene337_lid_anim_sheet", <-.46,.05,-.46>, <.46,.75,.46>)
HotspotGrown("scene337Mittens", object { MittensThing }, .01)
HatchRingSpots()
