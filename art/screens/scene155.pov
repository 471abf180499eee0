/* bake
scene155
scene155_area1    on scene155  Drifts=28
scene155_area2    on scene155  Drifts=24
scene155_area3    on scene155  Drifts=16
scene155_light1   on scene155_area1  lamp near
*/
// Screen 155: before the bays 3 (158), 4 (159) and 5 (160).
#include "bays_near.inc"
#include "pedal_car_near.inc"
View(<.05,2.45,-4.3>, <.05,.72,3.4>, 68)
Neglect(.6, 1.2) LightPool(<1.4,.3,3.4>, 3.4, <1.30,1.22,1.10>, <.50,.62,.92>)
#for (N,3,5) AirGlow(NeckLampAt(N)-y*.1, .4, <.10,.062,.025>) #end
// From further left than elsewhere: else the cart, which stands just out of sight, would lay its shadow on the sand
#macro RoadLight() #declare LampColor = <.45,.68,1>; Called("road") Shine(<-4.2,3.6,-4.6>, 3.6, 5) Dusk(<.014,.018,.028>) #end
Bays() BayLamps()
object { SpiltPaint } object { ValveRims }
#declare LampColor = <1,.60,.28>; Gleam(BayAt[3]+<.45,1.3,-.6>, BayAt[3]+<.22,.18,2.2>, .9, 15) // or blue light alone makes slate of the crate's wood
HotspotArea("scene155Area", BayAt[3]-<.2,0,.3>, BayAt[5]+<BayWide+.2,.1,BayDeep>)
HotspotArea("scene155to158", BayAt[3], BayAt[3]+<BayWide,.1,BayDeep>)
HotspotArea("scene155to159", BayAt[4], BayAt[4]+<BayWide,.1,BayDeep>)
HotspotArea("scene155to160", BayAt[5], BayAt[5]+<BayWide,.1,BayDeep>)
HotspotArea("scene155Lunch", BayAt[3]+<-.1,0,2.1>, BayAt[3]+<.75,.65,3.4>)
HotspotGrown("scene155Car", object { PedalCar transform PedalCarAt }, .005)
