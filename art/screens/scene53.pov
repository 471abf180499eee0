/* bake
scene53
scene53_bag1_1  on scene53  BagOn1=1
scene53_bag1_2  on scene53  BagOn1=2
scene53_bag1_4  on scene53  BagOn1=4
scene53_bag1_5  on scene53  BagOn1=5
scene53_bag1_6  on scene53  BagOn1=6
scene53_bag2_1  on scene53  BagOn2=1
scene53_bag2_2  on scene53  BagOn2=2
scene53_bag2_4  on scene53  BagOn2=4
scene53_bag2_5  on scene53  BagOn2=5
scene53_bag2_6  on scene53  BagOn2=6
scene53_bag3_1  on scene53  BagOn3=1
scene53_bag3_2  on scene53  BagOn3=2
scene53_bag3_4  on scene53  BagOn3=4
scene53_bag3_5  on scene53  BagOn3=5
scene53_bag3_6  on scene53  BagOn3=6
scene53_sign_*  on scene53  Scan=1
scene53_light1  on scene53  lamp belt  *.5
*/
// Screen 53: the belt. It begins on the right (54) and ends on the left (96).
#include "bag_hall.inc"
#include "luggage.inc"
View(<-.80,1.42,2.70>, <-1.08,1.12,6>, 82)
Neglect(.7, .9)
BagHall() BeltFinery() BeltLights() ScannerThings()
#declare LampColor = <1,.74,.42>; GlobeLamp(<3.1,2.38,9.2>, .13, 1.2) // in the works' street
HotspotArea("scene53to54", <-.42,.55,5.4>, <1.25,1.75,6.2>)
HotspotArea("scene53to96", <-3.65,.55,5.4>, <-1.7,1.45,6.2>)
HotspotArea("scene53Toys", <-3.55,1.5,6.4>, <-1.95,2.2,6.5>)
Hotspot("scene53Window", box { <-1.5,1.2,4.96>, <-.6,2.08,5.02> })
