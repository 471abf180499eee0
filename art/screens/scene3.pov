/* bake
scene3
scene3_lightson  on scene3  Current=1
scene3_trunkopen on scene3  Lid=1
*/
// Screen 3: where every game begins. The car is stuck for good; ahead is the way into the mountain (4).
#include "mountain_near.inc"
#ifndef (Lid) #declare Lid = 0; #end // of the car's boot
View(<-2.4,1.75,-18.2>, <3.4,2.8,0>, 68)
Valley() Verge()
StuckCar(Lid) CarTrim(Lid)
SignalLamp()
MouthLamp(4*Current)
Lantern()
Firs()
Evening() DuskAir()
SnowFall(500)
Hotspot("scene3Signal", box { SignalAt-<.35,.45,.1>, SignalAt+<.35,.45,.1> })
Hotspot("scene3Cart", box { <-.6,.1,-.9>, <.6,1.15,.9> transform TubAt })
HotspotArea("scene3Remark1", <-12,0,4>, <26,14,4.1>)
HotspotArea("scene3to4", <-2.2,.1,0>, <2.2,4.4,.1>)
Hotspot("scene3to1", object { CarBody transform CarAt })
Hotspot("scene3CarTop", object { CarTop transform CarAt })
