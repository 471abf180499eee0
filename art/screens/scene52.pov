/* bake
scene52
scene52_bag1_1  on scene52  BagOn1=1
scene52_bag1_2  on scene52  BagOn1=2
scene52_bag2_1  on scene52  BagOn2=1
scene52_bag2_2  on scene52  BagOn2=2
scene52_bag3_1  on scene52  BagOn3=1
scene52_bag3_2  on scene52  BagOn3=2
scene52_dooropen  on scene52  Supplies=1
scene52_sign_*  on scene52  Scan=1
scene52_light1  on scene52  lamp belt  *.5
scene52_light2  on scene52  lamp street  *.5
*/
// Screen 52: before the belt (53). On the right begins the corridor of the works (56).
#include "bag_hall.inc"
#include "luggage.inc"
#include "waiting_bags.inc"
#include "bicycle.inc"
View(<-.7,1.42,1.9>, <1.15,1.12,6.6>, 70)
Neglect(.7, 1) LightPool(<1.1,1.2,5.9>, 2.3, <1.12,1.04,.92>, <.72,.84,.90>) AirGlow(<3.1,2.38,9.2>, .5, Warm*.25)
BagHall() BeltFinery() BeltLights() ScannerThings() StreetThings()
object { WaitingBags }
#declare LampColor = <1,.66,.30>; Called("street") Gleam(<3.6,2.2,7.6>, <1.6,0,4.4>, 1.5, 34)
#declare LampColor = <1,.74,.42>; Called("street") GlobeLamp(<3.1,2.38,9.2>, .13, 1.2)
#if (Supplies) #declare LampColor = <1,.80,.52>; Shine(<5.4,2.2,10.5>, .9, 1) #end // out of the supply room, on its door's frame
HotspotArea("scene52to53", <-1.6,.2,5>, <1.25,2.0,5.5>)
HotspotArea("scene52to56", <1.84,0,6.6>, <4.36,2.36,6.7>)
