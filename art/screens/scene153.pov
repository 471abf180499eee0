/* bake
scene153
scene153_area1    on scene153  Drifts=3
scene153_area2    on scene153  Drifts=28
scene153_light1   on scene153_area2  lamp near
scene153_light2   on scene153_area1  lamp far
scene153_light3   on scene153_area2  lamp road
*/
// Screen 153: the bays from the road above them: 1 and 2 behind (154), 3 to 5 in front (155).
#include "bays_near.inc"
#include "pedal_car_near.inc"
View(<.1,4.9,-7.3>, <-.1,.35,5.2>, 54)
LightPool(<1.2,.3,3.4>, 4.2, <1.22,1.16,1.06>, <.62,.71,.94>)
// From the left, as for the bays' near view: else the cart lays its shadow on the sand
#macro RoadLight() #declare LampColor = <.45,.68,1>; Called("road") Shine(<-4.2,3.6,-4.6>, 3.6, 5) Dusk(<.014,.018,.028>) #end
Bays() BayLamps() object { SpiltPaint } object { ValveRims }
#declare LampColor = <1,.60,.28>; Gleam(BayAt[3]+<.45,1.3,-.6>, BayAt[3]+<.22,.18,2.2>, .9, 15) // or blue light alone makes slate of the crate's wood
Hotspot("scene153Pipes", object { PipesThing })
HotspotArea("scene153to155", BayAt[3], BayAt[5]+<BayWide,.1,BayDeep>)
HotspotGrown("scene153SwitchBox", box { <1.55,1.45,13.46>, <2.05,2.07,13.58> }, .005)
HotspotArea("scene153to154", BayAt[1], BayAt[2]+<BayWide,2.3,BayDeep>) // with the wall behind them
