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
#include "kitchen_near.inc"
View(HatchAt+<-.16,.52,-1.95>, HatchAt+<-.38,.41,0>, 62)
Neglect(.6, .6) LightPool(HatchAt+<-.45,.5,0>, .95, <1.1,1.04,.95>, <.5,.6,.78>)
KitchensEnd()
object { WallPans }
union { #for (I,0,6) object { Dish Enamelled(Cream) translate <-1.3,.32+I*.013,5> } #end object { Pot(.12,.2) texture { Copper } translate <-.95,.32,5> } }
#declare LampColor = <1,.74,.42>; Pendant(HatchAt+<-.35,1.14,-.75>, <.12,.20,.19>, 0, 1.3)
#declare LampColor = <.30,.55,1>; Shine(PanelAt+<-.7,.6,-.8>, .6, 1) // higher than the lid would mirror it
DialPlaces()
Hotspot("scene121_dw_anim_sheet", HatchHole)
Hotspot("scene121to122", object { HatchFront })
HotspotGrown("scene121to99", box { PanelAt-<.36,.22,.06>, PanelAt+<.36,.22,0> }, .01)
