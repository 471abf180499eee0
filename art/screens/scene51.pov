/* bake
scene51
scene51_bag1_1  on scene51  BagOn1=1
scene51_bag1_2  on scene51  BagOn1=2
scene51_bag1_4  on scene51  BagOn1=4
scene51_bag1_5  on scene51  BagOn1=5
scene51_bag1_6  on scene51  BagOn1=6
scene51_bag2_1  on scene51  BagOn2=1
scene51_bag2_2  on scene51  BagOn2=2
scene51_bag2_4  on scene51  BagOn2=4
scene51_bag2_5  on scene51  BagOn2=5
scene51_bag2_6  on scene51  BagOn2=6
scene51_bag3_1  on scene51  BagOn3=1
scene51_bag3_2  on scene51  BagOn3=2
scene51_bag3_4  on scene51  BagOn3=4
scene51_bag3_5  on scene51  BagOn3=5
scene51_bag3_6  on scene51  BagOn3=6
scene51_jigsawpieces_1  on scene51  Jigsaw=1
scene51_jigsawpieces_2  on scene51  Jigsaw=2
scene51_sign_*  on scene51  Scan=1
scene51_light1  on scene51  lamp belt  *.5
scene51_light2  on scene51  lamp table  *.5
*/
// Screen 51: as one enters. Left the search table (102), ahead the belt (52) and the guards' window.
#include "bag_hall.inc"
View(<1.2,1.42,.3>, <-1.45,.95,5.8>, 76)
BagHall() HallLamps()
object { HumGate translate <1.45,0,1.95> }
HotspotGrown("scene51to102", union { object { SearchTable } object { SmallChair rotate y*72 translate <-1.35,0,3.2> } }, .01)
HotspotArea("scene51to52", <-.4,0,5.3>, <3.4,2.3,6.6>)
Hotspot("scene51Window", box { <-1.5,1.2,4.96>, <-.6,2.08,5.02> })
