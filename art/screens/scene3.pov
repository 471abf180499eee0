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
#declare Piled = function(x,z,s) { s-.005 + max(0, max(Spread(x+3.3,z+7.5,1.5,1.3)*(Height(-3.3,-7.2)+.06-.24*(x+3.3)-s), max(
 Spread(x-.1,z+9.6,1.6,1.2)*(.27-s), Spread(x-2.1,z+12.4,1.5,1.8)*(.46+.24*(f_noise3d(x*5,4,z*5)-.5)*Spread(x-1.6,z+12.4,.6,.7)-s)))) }
height_field { function 600, 600 { (Piled(-5+9*x, -5.6-9*y, Swept(-5+9*x, -5.6-9*y)+.10*FromCar(-5+9*x, -5.6-9*y))-.10*FromCar(-5+9*x, -5.6-9*y)+.4)/6 } smooth scale <9,6,9> translate <-5,-.4,-14.6>
 pigment { rgb <.75,.81,.88> } normal { granite .12 scale .1 } finish { diffuse .92 specular .12 roughness .04 } }
StuckCar(Lid) CarTrim(Lid)
// What one sees of the car's side from here: lips round its wheels, bright frames round its windows, a sill, lamps round the front corner, slush
#macro OnSide(Out, Part) intersection { object { CarBody scale <1+Out,1,1> } object { Part } } #end
#declare Arches = union { #for (W,0,1) difference { cylinder { <-2,.31,.78+W*2.58>, <-.79,.31,.78+W*2.58>, .382 } cylinder { <-3,.31,.78+W*2.58>, <0,.31,.78+W*2.58>, .364 } } #end }
#declare BesideWheels = difference { box { <-2,.2,.12>, <-.79,.66,4.1> } #for (W,0,1) cylinder { <-3,.31,.78+W*2.58>, <0,.31,.78+W*2.58>, .366 } #end }
union {
 OnSide(.014, Arches) OnSide(.012, intersection { object { BesideWheels } box { <-2,.345,1.17>, <0,.375,2.97> } })
 intersection {
  object { CarTop scale <1.010,1,1> } box { <-2,.99,0>, <0,2,4> }
  union {
   difference { CarPane(1.42, 1.62, 2.08, 2.08, .032) CarPane(1.42, 1.62, 2.08, 2.08, .017) }
   difference { CarPane(2.17, 2.17, 2.38, 2.78, .032) CarPane(2.17, 2.17, 2.38, 2.78, .017) }
  }
 }
 Block(<-.846,.560,4.03>, <-.70,.725,4.268>, .018)
 texture { Plated } transform CarAt
}
object { Block(<-.854,.585,4.055>, <-.80,.700,4.225>, .012) pigment { rgb <.62,.19,.02> } normal { gradient y .8 sine_wave scale .018 }
 finish { specular .6 emission LampOn*.7 } transform CarAt }
object { OnSide(.004, BesideWheels)
 pigment { function { min(.99,max(0,1.25-2.6*(y-.2)+1.1*(f_noise3d(x,y*5,z*4)-.5)+.6*(f_noise3d(x,y*24,z*17)-.5))) } color_map { [.25 rgbt <.42,.44,.48,1>] [1 rgbt <.42,.44,.48,.35>] } }
 finish { diffuse .9 } no_shadow transform CarAt }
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
