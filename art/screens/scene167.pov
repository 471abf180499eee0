/* bake
scene167                hole Seen=1
scene167_bulkhead_open  on scene167  sprite 1 900x720  BulkheadUp=1..1
scene167_door1        on scene167  sprite 1 900x720  Lift=0..0
scene167_door2        on scene167  sprite 1 900x720  Lift=3..3
scene167_door3        on scene167  sprite 1 900x720  Lift=6..6
scene167_door4        on scene167  sprite 1 900x720  Lift=9..9
scene167_light1         on scene167  lamp flood
*/
// Screen 167: close to the bulkhead, the way to the rings (331).
#include "bulkhead.inc"
#include "welder_cart.inc"
#declare BulkheadDoor = union { object { BulkheadDoor }
 union { // the small door's leaf: a field within its rim, on three hinges
  Block(<-.54,.03,-.190>, <.54,2.20,-.05>, .015)
  #for (S,-1,1,2) Block(<S*.48-.06,.03,-.235>, <S*.48+.06,2.20,-.1>, .018) #end
  #for (I,0,2) Block(<-.54,.03+I*1.025,-.233>, <.54,.15+I*1.025,-.1>, .018) #end
  #for (I,0,2) cylinder { <-.585,.20+I*.78,-.20>, <-.585,.42+I*.78,-.20>, .042 } #end
  FinePaint(BulkheadBlue*1.3) translate <-3.6,.9,.95>
 }
 // the hub's cap, turned and bolted
 union {
  object { Drum(.52, .16, .035) } object { Drum(.36, .21, .03) }
  #for (I,0,7) sphere { <.44,.16,0>, .034 rotate y*I*45 } #end
  rotate -x*90 translate <0,6.4,.36> FinePaint(<.115,.135,.15>)
 }
}
View(<-1.2,1.8,155.5>, <-1.0,4.6,172>, 66) Neglect(.7, 2)
LightPool(Placed(<-2.4,3.6,0>,BulkheadAt), 6.6, <1.1,1.04,.98>, <.27,.37,.62>)
AirBeam(Placed(<8.4,13.2,-4>,BulkheadAt), Placed(<-.6,4.6,0>,BulkheadAt), 30, <.13,.20,.27>)
TheBulkhead()
DoorHotspots("scene167")
HotspotArea("scene167BulkheadDoor", Placed(<-7,0,1>,BulkheadAt), Placed(<7,11,1.01>,BulkheadAt))
HotspotArea("scene167SmallDoor", Placed(<-4.45,.65,.75>,BulkheadAt), Placed(<-2.57,3.55,.76>,BulkheadAt))
HotspotGrown("scene167WorkLamp", object { WelderLampThing rotate -y*8 translate WelderLampAt transform BulkheadAt }, .01)
HotspotGrown("scene167Gas", object { WeldingCart transform CartAt transform BulkheadAt }, .01)
