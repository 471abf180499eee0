/* bake
scene160
*/
// Screen 160: bay 5.
#declare HardShadows = 0;
#include "bays_near.inc"
#include "mains_near.inc"
#include "pedal_car_near.inc"
// From so near one sees arms and legs on those who ride in the chalk train
#declare LeftInBay[5] = union {
 #local TrainAt = transform { rotate x*90 rotate y*62 translate <2.0,.005,1.7> }
 object {
  LeftInBay[5]
  clipped_by { #for (I,0,1) box { <.48+I*.31,.175,-.01>, <.632+I*.22,.272,.01> transform TrainAt inverse } #end }
 }
 object { Drawing("chalk_passengers.svg", 1.1, .55) transform TrainAt no_shadow }
}
View(BayAt[5]+<.6,1.5,-.7>, BayAt[5]+<1.75,.23,2.4>, 62)
Bays() BayPool(5) object { PipeSaddles } object { MainsFeet } NeckArm(5)
union { // the rock's foot lies under what broke off
 #local S = seed(12);
 #for (I,0,95)
  #local T = rand(S); #local Off = pow(rand(S),1.6); #local Size = (.12+.24*pow(rand(S),2.0))*(1-.45*Off);
  object { Chunk(mod(I*3,8)) scale Size*<1,.75+.5*rand(S),1> rotate <50*rand(S)-25,360*rand(S),50*rand(S)-25>
   translate <6.62-.62*T-.55*Off,Size*.16+.16*(1-Off)*rand(S),4.70-1.65*T> }
 #end
 pigment { average pigment_map { [1 bozo scale .5 color_map { [.2 rgb <.060,.068,.074>] [.9 rgb <.120,.122,.118>] }]
  [.7 granite scale .16 color_map { [.1 rgb <.045,.050,.053>] [.9 rgb <.150,.152,.148>] }] } }
 normal { granite .25 scale .12 } finish { diffuse .9 specular .08 roughness .08 }
}
object { Debris(<5.2,0,3.0>, <6.4,0,4.9>, 70, .17, 3) }
#if (LampOn) // else the rock is black. From the front: across it, each grain would stand out like crumpled foil
 light_source { BayAt[5]+<2.3,2.3,-.6>, rgb <.42,.66,1>*1.8 spotlight point_at <6.9,1.5,4.6> radius 14 falloff 34 shadowless fade_distance 2.2 fade_power 2 }
#end
box { // so little light comes below the car that it stands firmly
 <-.6,.006,-.9>, <.6,.0061,.9>
 pigment {
  function { 1-(1-.62*exp(-pow(x/.27,4)-pow(z/.50,4)))*(1-.80*exp(-pow((abs(x)-.225)/.050,2)-pow((abs(z)-.31)/.105,2))) }
  color_map { [0 rgbt <.004,.005,.006,1>] [1 rgbt <.004,.005,.006,0>] }
 }
 finish { diffuse 1 } no_shadow no_radiosity #if (Far) no_image #end transform PedalCarAt
}
HotspotGrown("scene160Car", object { PedalCar transform PedalCarAt }, .01)
