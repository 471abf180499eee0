/* bake
scene149
scene149_section3_*     on scene149  Words=4
scene149_open           on scene149  HatchOpen=1
scene149_battery        on scene149  HatchOpen=1 CarBattery=1
scene149_bulkhead_open  on scene149  BulkheadUp=1
scene149_door_open      on scene149  Section3=1
scene149_light1         on scene149  lamp shuttle
scene149_light2         on scene149  lamp mast5
*/
// Screen 149: the shuttle on its rail (150). The road goes on to the bays and the bulkhead (152).
#declare Ripples = .006; // seen so flat, more would tear what they mirror to shreds
#include "shuttle_near.inc"
#include "cavern_near.inc"
#include "bays_left.inc"
View(<.2,1.8,75.3>, <3.0,3.0,92>, 68) Neglect(.6, 5)
LightPool(<4.5,2,86>, 13, <1.4,1.3,1.14>, <.46,.49,.60>) AirGlow(Placed(<-1,2.85,-.5>,ShuttleAt), .9, Warm*.22)
Cavern()
CavernLamps() NearGlow(<-2,9,72>, .09, 18)
Strewn(CavernRock, <4.3,0,77.6>, <7.6,.2,92>, 11000, .10, 3) // what the road was made of
RoadBlock() union { BaysLeft() transform BaysAt }
ShuttleLamp() object { ShuttleFinery }
union { // a mast on the kerb stands before a pale sliver of near rock
 cylinder { 0, y*9, .105 } cylinder { y*1.0, y*1.04, .125 } cylinder { y*3.0, y*3.04, .125 }
 FinePaint(<.055,.060,.066>) no_shadow no_reflection no_radiosity translate <4.51,0,79.85> }
HotspotArea("scene149to152", <-4.6,0,86>, <3.4,7,86.1>)
Hotspot("scene149to150", union { box { <-1.4,.3,0>, <1.4,3.1,8.6> transform ShuttleAt } object { LeftCrates } })
