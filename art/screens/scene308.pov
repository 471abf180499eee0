/* bake
scene308_closed
scene308_open  on scene308_closed  Drawer310=1
scene308_card  on scene308_closed  Card4=1
*/
// Screen 308: the back room. On the left the tool cabinet (310), on the right the card table (311).
#include "watch_room.inc"
View(<1.02,1.50,4.88>, <1.75,1.00,8.4>, 68)
WatchWallBetween() WatchBack()
TorchLight(<1.50,.92,7.4>, 1.9)
Hotspot("scene308to310", object { ToolCabinet transform CabinetAt })
HotspotGrown("scene308Spoons", cylinder { SpoonsAt, SpoonsAt+y*.24, .09 }, .015)
Hotspot("scene308to311", union { object { CardTable transform CardTableAt } cylinder { <2.28,0,7.05>, <2.28,.95,7.05>, .72 } })
