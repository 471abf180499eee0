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
ScannerThings()
#declare LampColor = <1,.74,.42>; GlobeLamp(<3.1,2.38,9.2>, .13, 1.2) // in the works' street
SpotShape("scene54Bag1", 1, .26, .34)
SpotShape("scene54Bag2", 2, .55, .26)
Hotspot("scene54Sign", object { ScanSign })
HotspotArea("scene54Switches", <1.33,.92,6.40>, <1.59,1.28,6.54>)
Hotspot("scene54Curtain", box { <.38,.71,0>, <1.25,1.32,.03> rotate -y*74.3 translate <-.5,0,5.0> })
