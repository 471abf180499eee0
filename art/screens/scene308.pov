/* bake
scene308_closed
scene308_open  on scene308_closed  Drawer310=1
scene308_card  on scene308_closed  Card4=1
*/
// Screen 308: the back room. On the left the tool cabinet (310), on the right the card table (311).
#include "watch_room.inc"
View(<1.02,1.50,4.88>, <1.40,1.06,8.4>, 68)
WatchWallBetween() WatchBack()
TorchLight(<1.25,.95,7.6>, 1.6)
Hotspot("scene308to310", object { ToolCabinet transform CabinetAt })
Hotspot("scene308to311", union { object { CardTable transform CardTableAt } cylinder { <2.28,0,7.05>, <2.28,.95,7.05>, .72 } })
