/* bake
scene356
scene356_text_*   on scene356  Words=1
*/
// Screen 356: the sign before the second bulkhead.
#include "ring_hall.inc"
#declare Posted = transform { transform SignAt transform BulkheadWayAt }
View(Placed(<.66,.27,-1.17>, Posted), Placed(<.20,.27,0>, Posted), 60)
Neglect(.45, .4) Focus(.5, 2.6) LightPool(Placed(<.28,.36,0>, Posted), .5, <1.55,1.15,.8>, <.8,.72,.8>)
object { Underfoot } BulkheadWay() BulkheadWayLamps()
union { // rust ran down from its screws
 #for (I,0,1) object { RustRun(.009, .16) translate <-.002+.704*I,.54,-.0044> } object { RustRun(.008, .024) translate <-.002+.704*I,-.008,-.0044> } #end
 transform Posted #if (Far) no_image #end }
Hotspot("scene356Sign", object { StandSign transform BulkheadWayAt })
