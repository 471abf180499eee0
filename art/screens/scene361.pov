/* bake
scene361_off
scene361_on  on scene361_off  lamp tube
*/
// Screen 361: the label of what lies behind in the locker's lock.
#declare TileShine = .16;
#include "last_way.inc"
View(<2.22,1.50,3.60>, <2.00,1.47,4.58>, 62)
Neglect(.45, .35) AirGlow(LastCageAt-z*.08, .25, Warm*.16)
LastCorridor(.22) LastTube(.7)
object { EdgeWear(.36, .46, 1) translate -z*.0015 transform LastLabelAt1 }
HotspotArea("scene361Mask", <2.24,1.45,4.45>, <2.49,1.82,4.60>)
