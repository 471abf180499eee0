/* bake
scene33
scene33_key      on scene33  Key=1
scene33_closed   KeyLidOn=1
scene33_light1   on scene33  lamp box  *.6
scene33_light2   on scene33  lamp far  *.6
scene33_light3   on scene33  lamp near *.6
*/
// Screen 33: the side room's far end.
#declare FarLid = 0;
#include "side_room.inc"
#include "key_wall.inc"
View(<2.72,1.40,6.3>, <2.72,1.40,8.5>, 62)
BoardBox()
SideRoom() KeyWallNear() DryingPlace() SideRoomLamps()
#declare LampColor = <.3,.62,1>; Shine(<3.5,2.2,6.5>, .4, 1.2)
Neglect(.7, .7) AirGlow(<2.87,1.86,8.36>, .3, Warm*.25) LightPool(<2.87,1.4,8.4>, .75, <1.6,1.35,1>, <.5,.62,.8>)
Hotspot("scene33Shelf", object { Supplies })
Hotspot("scene33Barrels", object { Barrels })
HotspotGrown("scene33to34", object { KeyBox transform BoxAt }, .025)
