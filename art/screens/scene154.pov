/* bake
scene154
scene154_area1    on scene154  Drifts=3
scene154_area2    on scene154  Drifts=2
*/
// Screen 154: before the bays 1 (156) and 2 (157).
#include "bays_near.inc"
View(<2.35,1.85,3.5>, <1.25,.75,11>, 58)
Neglect(.6, 1.2) LightPool(<1.5,.5,11.9>, 2.9, <1.55,1.38,1.15>, <.40,.54,.88>)
#for (N,1,2) AirGlow(NeckLampAt(N)-y*.04, .4, <.14,.085,.035>) #end
Bays() BayLamps()
HotspotArea("scene154Area", BayAt[1]-<.2,0,.3>, BayAt[2]+<BayWide+.2,.1,BayDeep>)
HotspotGrown("scene154SwitchBox", box { <1.55,1.45,13.46>, <2.05,2.07,13.58> }, .005)
HotspotArea("scene154to156", BayAt[1], BayAt[1]+<BayWide,.1,BayDeep>)
HotspotArea("scene154to157", BayAt[2], BayAt[2]+<BayWide,.1,BayDeep>)
Hotspot("scene154Hose", object { HoseReel translate <-.26,.86,13.585> })
HotspotArea("scene154Coat", BayAt[2]+<.72,.33,4.9>, BayAt[2]+<1.18,1.37,4.97>)
