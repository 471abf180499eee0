/* bake
scene121
scene121_dwopen       on scene121  Cabin=1
scene121_key          on scene121_dwopen  Key=1
scene121_dw_anim_sheet on scene121  sprite 45 225x268 Key=1 Cabin=0.02..1
scene121_lidopen      on scene121  Lid=1
scene121_greenlight1  on scene121  Upper=1
scene121_greenlight2  on scene121  Lower=1
scene121_sign_*       on scene121  Named=1
*/
// Screen 121: the dumbwaiter (122) and its panel (99).
#include "kitchen.inc"
View(HatchAt+<-.42,.50,-1.95>, HatchAt+<-.44,.36,0>, 62)
TheKitchen()
DialPlaces()
Hotspot("scene121_dw_anim_sheet", HatchHole)
Hotspot("scene121to122", object { HatchFront })
HotspotGrown("scene121to99", box { PanelAt-<.36,.22,.06>, PanelAt+<.36,.22,0> }, .01)
