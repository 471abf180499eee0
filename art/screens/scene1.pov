/* bake
scene1
scene1_lightson     on scene1  Current=1
scene1_trunklit     on scene1_lightson  Lid=1
scene1_trunk_sheet  on scene1  sprite 16 304x207  Lid=0..1
*/
// Screen 1: behind the car. In its boot lies the cable (2); past it the way leads to the mouth (3).
#include "mountain_near.inc"
#ifndef (Lid) #declare Lid = 0; #end // of the car's boot
View(<-.5,1.75,-21.3>, <2.3,2.35,-6>, 68)
Valley() Verge()
StuckCar(Lid) CarTrim(Lid)
SignalLamp()
MouthLamp(4*Current)
Lantern()
Firs()
Evening() DuskAir()
SnowFall(500)
Hotspot("scene1Signal", box { SignalAt-<.35,.45,.1>, SignalAt+<.35,.45,.1> })
Hotspot("scene1Cart", box { <-.6,.1,-.9>, <.6,1.15,.9> transform TubAt })
HotspotArea("scene1Remark1", <-16,0,4>, <26,16,4.1>)
Hotspot("scene1TapTrunk", box { <-.8,.35,-.1>, <.8,1.0,.9> transform CarAt })
Hotspot("scene1_trunk_sheet", box { <-.75,.5,-.1>, <.75,1.75,.9> transform CarAt })
HotspotArea("scene1to3", <-3.2,.1,0>, <2.6,4.6,.1>)
Hotspot("scene1Car", object { CarTop transform CarAt })
