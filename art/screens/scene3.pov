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
// Drifts of this screen's own: round the wheels of the tub, over the rails' ends, round the car's front wheel
#declare Spread = function(x,z,a,b) { Rise(1.5-1.25*sqrt(Sq(x/a)+Sq(z/b))-.35*f_noise3d(x*1.7,a,z*1.7)) }
#declare Piled = function(x,z,s) { s-.02 + max(0, max(Spread(x+3.3,z+7.5,1.5,1.3)*(Height(-3.3,-7.2)+.06-.24*(x+3.3)-s), max(
 Spread(x-.1,z+9.6,1.6,1.2)*(.27-s), Spread(x-2.1,z+12.4,1.5,1.8)*(.42-s)))) }
height_field { function 600, 600 { (Piled(-5+9*x, -5.6-9*y, Swept(-5+9*x, -5.6-9*y)+.10*FromCar(-5+9*x, -5.6-9*y))-.10*FromCar(-5+9*x, -5.6-9*y)+.4)/6 } smooth scale <9,6,9> translate <-5,-.4,-14.6>
 pigment { rgb <.75,.81,.88> } normal { granite .12 scale .1 } finish { diffuse .92 specular .12 roughness .04 } }
StuckCar(Lid) CarTrim(Lid)
SignalLamp()
MouthLamp(4*Current)
Lantern()
union { // so near to the flame the chain's last links shine
 #for (I,0,6) torus { .020,.0075 scale <1,1,1.5> rotate z*90 rotate y*90*mod(I,2) translate <.25,3.215+I*.049,.9> } #end
 pigment { rgb <.85,.55,.28> } finish { diffuse .6 emission .55*LampOn } no_shadow
}
Firs()
Evening() DuskAir()
SnowFall(500)
Hotspot("scene3Signal", box { SignalAt-<.35,.45,.1>, SignalAt+<.35,.45,.1> })
Hotspot("scene3Cart", box { <-.6,.1,-.9>, <.6,1.15,.9> transform TubAt })
HotspotArea("scene3Remark1", <-12,0,4>, <26,14,4.1>)
HotspotArea("scene3to4", <-2.2,.1,0>, <2.2,4.4,.1>)
Hotspot("scene3to1", object { CarBody transform CarAt })
Hotspot("scene3CarTop", object { CarTop transform CarAt })
