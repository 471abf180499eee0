/* bake
scene19_closed
scene19_open     LidOpen=1
*/
// Screen 19: the sliding door's controller. Its lock takes the triangular key; beneath lies the keypad (30).
#include "kit.inc"
#include "controller.inc"
View(<-.08,.06,-1.05>, <-.02,0,0>, 62)
object { Controller }
#declare WoodTint = 1; box { <-3,-3,0>, <3,3,.1> texture { Concrete } }
Shine(<-.9,1.1,-1.1>, 1.5, 1)
#declare LampColor = Cold; Shine(<1.3,-.3,-1.4>, .25, 1)
HotspotGrown("scene19to30", object { Controller }, .01)
