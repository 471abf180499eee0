/* bake
scene335
scene335_sign_*   on scene335  Words=1
scene335_light1   on scene335  lamp bulkhead
*/
// Screen 335: the second bulkhead, and before it a sign (356) and a pair of shoes.
#include "ring_hall.inc"
View(Placed(<-.35,1.5,-1.2>,BulkheadWayAt), Placed(<.10,1.30,BulkheadZ>,BulkheadWayAt), 60)
object { Underfoot } BulkheadWay() BulkheadWayLamps()
Hotspot("scene335BulkheadDoor", object { SecondDoor translate z*BulkheadZ transform BulkheadWayAt })
HotspotGrown("scene335Shoes", object { Shoes transform BulkheadWayAt }, .012)
HotspotGrown("scene335to356", object { StandSign transform BulkheadWayAt }, .01)
