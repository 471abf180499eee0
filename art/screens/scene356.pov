/* bake
scene356
scene356_text_*   on scene356  Words=1
*/
// Screen 356: the sign before the second bulkhead.
#include "ring_hall.inc"
View(Placed(Placed(<.42,.30,-1.14>,SignAt),BulkheadWayAt), Placed(Placed(<.28,.25,0>,SignAt),BulkheadWayAt), 56)
object { Underfoot } BulkheadWay() BulkheadWayLamps()
Hotspot("scene356Sign", object { StandSign transform BulkheadWayAt })
