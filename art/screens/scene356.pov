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
// From near by: its brass rim, the rust of its screws, and a paper swallow that a child hung there
union { object { EdgeWear(.74, .58, 3) translate <.35,.27,-.0036> } #for (I,0,1) object { RustRun(.014, .16) translate <-.002+.704*I,.54,-.0044> } #end
 union { #for (I,0,1) cylinder { <-.035,-.035+I*.61,0>, <.735,-.035+I*.61,0>, .011 } cylinder { <-.035+I*.77,-.035,0>, <-.035+I*.77,.575,0>, .011 } #end
  #for (I,0,3) sphere { <-.035+.77*mod(I,2),-.035+.61*int(I/2),0>, .016 } #end texture { Brass } }
 cylinder { <-.035,.575,-.015>, <-.075,.30,-.03>, .001 Matt(<.5,.45,.35>) }
 object { RingSwallow scale .16 rotate <10,25,12> translate <-.085,.30,-.03> Matt(RingWayColors[2]) }
 transform Posted }
Hotspot("scene356Sign", object { StandSign transform BulkheadWayAt })
