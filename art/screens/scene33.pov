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
View(<2.58,1.27,5.9>, <2.58,1.27,8.5>, 62)
BoardBox()
SideRoom() SideRoomLamps()
Hotspot("scene33Shelf", object { Supplies })
Hotspot("scene33Barrels", object { Barrels })
HotspotGrown("scene33to34", object { KeyBox transform BoxAt }, .025)
