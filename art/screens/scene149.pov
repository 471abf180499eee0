/* bake
scene149
scene149_open           on scene149  HatchOpen=1
scene149_battery        on scene149  HatchOpen=1 CarBattery=1
scene149_bulkhead_open  on scene149  BulkheadUp=1
scene149_door_open      on scene149  Section3=1
scene149_light1         on scene149  lamp shuttle
scene149_light2         on scene149  lamp mast5
*/
// Screen 149: the shuttle on its rail (150). The road goes on to the bays and the bulkhead (152).
#include "cavern.inc"
View(<.2,1.8,75.5>, <3.0,3.2,92>, 76) Neglect(.6, 5)
LightPool(<4,3,88>, 20, <1.25,1.18,1.06>, <.60,.66,.84>) AirGlow(Placed(<-1,2.85,-.5>,ShuttleAt), .9, Warm*.22)
Cavern()
CavernLamps()
ShuttleLamp()
HotspotArea("scene149to152", <-4.6,0,86>, <3.4,7,86.1>)
Hotspot("scene149to150", union { box { <-1.4,.3,0>, <1.4,3.1,8.6> transform ShuttleAt } object { LeftCrates } })
