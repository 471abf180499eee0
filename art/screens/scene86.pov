/* bake
scene86_closed  CabinGone=1
scene86_open    on scene86_closed  Lid=1
scene86_dw      on scene86_closed  CabinGone=0
*/
// Screen 86: the dumbwaiter (87) and its panel (88). Somebody cut the cable between them.
#include "office_hatch.inc"
View(<1.50,1.45,4.66>, <1.44,1.26,6.6>, 62)
Office()
HotspotGrown("scene86BrokenWire", object { CutCable }, .015)
Hotspot("scene86to87", object { HatchFront })
HotspotGrown("scene86to88", object { PanelThing }, .01)
