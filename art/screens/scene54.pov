/* bake
scene54
scene54_bag1_1  on scene54  BagOn1=1
scene54_bag1_2  on scene54  BagOn1=2
scene54_bag2_1  on scene54  BagOn2=1
scene54_bag2_2  on scene54  BagOn2=2
scene54_bag3_1  on scene54  BagOn3=1
scene54_bag3_2  on scene54  BagOn3=2
scene54_sign_*  on scene54  Scan=1
*/
// Screen 54: where the belt begins. Two bags fit before the scanner.
#include "bag_hall.inc"
#include "luggage.inc"
View(<1.50,1.75,3.95>, <.52,1.06,6>, 70)
Neglect(.7, .7) LightPool(<.5,1,6.1>, 1.1, <1.15,1.05,.9>, <.45,.56,.66>)
BagHall() BeltFinery() BeltLights()
union { // over the scanner's mouth: the horn that called the next one, and what a child stuck up while it waited
 union {
  lathe { linear_spline 7, <.030,.16>, <.040,.10>, <.075,.03>, <.150,-.02>, <.156,-.02>, <.085,.035>, <.050,.17> }
  torus { .153,.007 translate -y*.02 }
  cylinder { y*.08, y*.20, .050 } rotate x*72 rotate y*-8 translate <.86,1.75,-.24>
  FinePaint(<.34,.33,.26>)
 }
 union {
  Block(<.80,1.68,-.012>, <.92,1.84,0>, .004)
  cylinder { <.86,1.76,0>, <.86,1.77,-.12>, .014 }
  cylinder { <.86,1.83,-.008>, <.86,2.95,-.008>, .008 }
  texture { CastIron }
 }
 object { TapedPicture(32, .24, .22, -5) translate <.50,1.60,0> } object { TapedPicture(25, .15, .20, 6) translate <1.20,1.58,0> }
 rotate -y*74.3 translate <-.5,0,5.0> }
union { // somebody's scarf went in, and stuck between the strips
 #for (I,0,10)
  object {
   Tubing(array[6] {
    <-.50,BeltY+.05,5.58+I*.012>, <-.32,BeltY+.016,5.56+I*.012>, <-.20+I*.004,BeltY+.016,5.50+I*.007>,
     <-.17+I*.010,BeltY+.052,5.41>, <-.17+I*.012,BeltY-.03,5.355>, <-.18+I*.013,BeltY-.28,5.350-.009*sin(I*.8)>
   }, .0075)
  }
  #for (K,0,1) // its fringe
   cylinder { <-.18+I*.013,BeltY-.28,5.350-.009*sin(I*.8)>, <-.183+I*.013+.007*K+.004*sin(I*5+K),BeltY-.325-.008*sin(I*3+K*2),5.347-.009*sin(I*.8+K)>, .0026 }
  #end
 #end
 translate -y*.06 ScarfWool(<.36,.05,.035>) translate y*.06 }
SpotShape("scene54Bag1", 1, .26, .34)
SpotShape("scene54Bag2", 2, .55, .26)
Hotspot("scene54Sign", object { ScanSign })
HotspotArea("scene54Switches", <1.33,.92,6.40>, <1.59,1.28,6.54>)
