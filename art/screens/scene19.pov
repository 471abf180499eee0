/* bake
scene19_closed
scene19_open     LidOpen=1
*/
// Screen 19: the sliding door's controller. Its lock takes the triangular key; beneath lies the keypad (30).
#include "kit.inc"
#include "controller.inc"
View(<-.12,.08,-1.22>, <-.05,-.03,0>, 60)
object { Controller }
difference { box { <-3,-3,0>, <3,3,.1> } box { <-3,-.30,-1>, <3,-.287,.01> } texture { Concrete } }
union { cylinder { <0,.256,-.08>, <0,2,-.08>, .03 } #for (I,0,1) cylinder { <0,.28+I*.3,-.08>, <0,.31+I*.3,-.08>, .04 } #end texture { Steel } } // as on the platform: pipe and gate
union { object { Block(<-1.4,-2,-.22>, <-.44,2,.05>, .03) Painted(<.13,.135,.13>) } object { Block(<-1.4,-2,-.235>, <-.60,2,-.2>, .006) Hazard(.17) } #for (I,0,3) sphere { <-.52,-.62+I*.55,-.22>, .032 texture { Steel } } #end }
Shine(<-.9,1.1,-1.1>, 1.5, 1)
#declare LampColor = Cold; Shine(<1.3,-.3,-1.4>, .25, 1)
HotspotGrown("scene19to30", object { Controller }, .01)
