/* bake
scene154
scene154_area1    on scene154  Drifts=3
scene154_area2    on scene154  Drifts=2
*/
// Screen 154: before the bays 1 (156) and 2 (157).
#include "bays_near.inc"
View(<2.35,2.05,3.4>, <1.3,.60,11>, 60)
Bays() BayLamps()
HotspotArea("scene154Area", BayAt[1]-<.2,0,.3>, BayAt[2]+<BayWide+.2,.1,BayDeep>)
HotspotArea("scene154to156", BayAt[1], BayAt[1]+<BayWide,.1,BayDeep>)
HotspotArea("scene154to157", BayAt[2], BayAt[2]+<BayWide,.1,BayDeep>)
