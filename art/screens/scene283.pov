/* bake
scene283
scene283_sign_*   on scene283  Named=1
*/
// Screen 283: past the gate. Ahead the soldiers' store (304), on the left the barrels (284).
#include "waste.inc"
#include "soft.inc"
#include "waste_near.inc"
#include "waste_dusk.inc"
View(<1.05,1.30,6.75>, <-1.50,1.00,12.4>, 66)
WasteHall() WasteBarrels() HotMess()
// The open barrel is empty down to its pressed bottom, but for what dried on the lower side
union {
 lathe { // steps that the press left
  cubic_spline 12, <-.02,.312>, <0,.312>, <.075,.312>, <.090,.318>, <.105,.326>, <.170,.326>, <.186,.318>, <.200,.310>, <.236,.310>, <.252,.318>, <.2648,.34>, <.27,.36>
  pigment {
   function { min(.999,sqrt(x*x+z*z)/.266+.10*(f_noise3d(x*14,1,z*14)-.5)) }
   color_map { [0 rgb .0085] [.30 rgb .0080] [.37 rgb .0030] [.42 rgb .0080] [.64 rgb .0068] [.72 rgb .0022] [.78 rgb .0058] [.90 rgb .0040] [1 rgb .0012] }
  }
 }
 #for (I,0,1) torus { .270,.009 translate y*(.47+I*.19) pigment { rgb .006 } } #end
 finish { diffuse .8 specular .10 roughness .06 }
 transform OpenBarrelAt
}
disc { // it weighs on the floor, and on the painted line
 0, y, 1 pigment { cylindrical color_map { [0 rgbt <.004,.004,.004,1>] [.30 rgbt <.004,.004,.004,.45>] [.6 rgbt <.004,.004,.004,.08>] } }
 scale <.28,1,.20> rotate -y*26 translate <-1.05+.89*.438,.0016,11.35-.89*.899> no_shadow #if (Far) no_image #end
}
sphere { 0, 1 scale <.11,.014,.25> rotate -y*26 translate <-1.05+.62*.438,.031,11.35-.62*.899> pigment { rgb <.008,.006,.003> }
 finish { specular .25 roughness .03 } }
union { // its rim is yellow all round
 torus { .2886,.0124 translate y*.8724 } disc { y*.8853, y, .2915, .2753 }
 pigment { bozo turbulence .6 scale .09 color_map { [.2 rgb WasteYellow*.62] [.8 rgb WasteYellow*.85] } } finish { diffuse .8 specular .15 roughness .06 }
 transform OpenBarrelAt
}
// Behind the door's wheel, what it takes from the torch's light
#declare WheelShade = function(r,a) {
 min(1, exp(-pow((r-.150)/.019,2))+exp(-pow(r/.060,4))+.9*exp(-pow(r*asin(abs(sin(2.5*(a-1.92))))/2.5/.012,2))*select(r-.15,1,0))
}
box {
 <-.2,-.2,0>, <.2,.2,.0002>
 pigment { function { .99*WheelShade(sqrt(x*x+y*y),atan2(y,x)) } color_map { [0 rgbt <.008,.009,.012,1>] [1 rgbt <.008,.009,.012,.28>] } }
 finish { diffuse .8 } no_shadow #if (Far) no_image #end translate <.55-.042,.84-.020,-.0208> transform StoreDoorAt
}
// The drain lies in a frame of its own, cast into the floor
union {
 #for (S,0,1)
  Block(<-.085,-.02,S*1.015-.085>, <.445,.0098,S*1.015-.030>, .0097)
  Block(<S*.475-.085,-.02,-.085>, <S*.475-.030,.0098,.985>, .0097)
 #end
 box { <0,.0016,0>, <.36,.0020,.9> pigment { rgb .004 } } // nothing shines down there
 pigment { granite scale .16 color_map { [.1 rgb <.050,.052,.051>] [.9 rgb <.120,.118,.108>] } } normal { granite .15 scale .2 } finish { diffuse .85 }
 translate <-.35,0,10.0>
}
object { LeaningPallet }
object { WallRun(<0,0,0>, <4,0,0>, 1) rotate -y*90 translate <-4.6,2.12,8.4> } // the cables come round the corner
TorchLight(<-1.3,.9,11.2>, 1.4)
NightFill(<-2.6,2.0,10.2>, 1.0, 2) NightFill(<.9,1.3,9.4>, 1.5, 1.4)
Hotspot("scene283to304", object { Block(<0,0,-.05>, <1.1,2.5,.05>, .01) transform StoreDoorAt })
HotspotArea("scene283to284", <-4.5,-.2,10.9>, <-1.75,1.75,11>)
Hotspot("scene283Barrel", object { WasteDrum transform OpenBarrelAt })
Hotspot("scene283Hoist", object { Hoist translate <-1.25,2.42,10.6> })
