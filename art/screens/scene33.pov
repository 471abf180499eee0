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
SideRoom() KeyWallNear() SideRoomLamps()
#declare LampColor = Cold; Shine(<3.3,1.2,6.7>, .22, 1.2)
Hotspot("scene33Shelf", object { Supplies })
Hotspot("scene33Barrels", object { Barrels })
HotspotGrown("scene33to34", object { KeyBox transform BoxAt }, .025)
