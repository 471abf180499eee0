/* bake
scene356
scene356_text_*   on scene356  Words=1
*/
// Screen 356: the sign before the second bulkhead.
#include "ring_hall.inc"
View(Placed(Placed(<.28,.30,-.95>,SignAt),BulkheadWayAt), Placed(Placed(<.36,.26,0>,SignAt),BulkheadWayAt), 56)
object { Underfoot } BulkheadWay() BulkheadWayLamps()
Hotspot("scene356Sign", object { StandSign transform BulkheadWayAt })
