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
SideRoom() KeyWallNear() SideRoomLamps()
HotspotGrown("scene32Pipe", object { PipeThing }, .012)
HotspotArea("scene32to33", <1.55,.35,8.4>, <4.1,2.0,8.5>)
