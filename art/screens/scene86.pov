/* bake
scene86_closed  CabinGone=1
scene86_open    on scene86_closed  Lid=1
scene86_dw      on scene86_closed  CabinGone=0
*/
// Screen 86: the dumbwaiter (87) and its panel (88). Somebody cut the cable between them.
#include "office_hatch.inc"
View(<.72,1.52,4.90>, <1.38,1.36,6.6>, 66)
Neglect(.55, .6)
Office()
HotspotGrown("scene86BrokenWire", object { CutCable }, .015)
Hotspot("scene86to87", object { HatchFront })
HotspotGrown("scene86to88", object { PanelThing }, .01)
