/* bake
scene154
scene154_area1    on scene154  Dirt=3
scene154_area2    on scene154  Dirt=2
*/
// Screen 154: before the bays 1 (156) and 2 (157).
#include "kit.inc"
#include "bays.inc"
View(<1.35,2.15,4.2>, <1.45,.5,11>, 66)
Bays() BayLamps()
HotspotArea("scene154Area", BayAt[1]-<.2,0,.3>, BayAt[2]+<BayWide+.2,.1,BayDeep>)
HotspotArea("scene154to156", BayAt[1], BayAt[1]+<BayWide,.1,BayDeep>)
HotspotArea("scene154to157", BayAt[2], BayAt[2]+<BayWide,.1,BayDeep>)
