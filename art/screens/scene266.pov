/* bake
scene266
scene266_slide_inside   on scene266  Slide=1
scene266_slide_outside  on scene266  Slide=2
*/
// Screen 266: the vent. A hand doesn't fit between its bars, and a hanger was not the right tool.
#include "cellar_fittings.inc"
#include "vent_near.inc"
#declare Middle = IntakeAt+<IntakeW/2,IntakeH/2-.02,0>;
View(Middle+<-.36,.17,-1.02>, Middle+<.02,.0,0>, 56)

#declare CardDust = difference { // on the slide's white card
 box { <-.0245,.0005,-.00165>, <.0245,.0495,-.00155> } box { <-.018,.010,-1>, <.018,.040,1> }
 pigment { bozo turbulence .7 octaves 4 scale .012 color_map { [.2 rgbt <.17,.145,.10,.55>] [.8 rgbt <.17,.145,.10,.85>] } }
  finish { diffuse .8 } no_shadow scale 2.1
}
#declare SlideInside = union { object { SlideInside } object { CardDust rotate <24,-9,0> translate IntakeAt+<.34,.004,.098> } }
#declare SlideOutside = union { object { SlideOutside } object { CardDust rotate <14,0,-7> translate IntakeAt+<.36,.006,-.050> } }
VentRoom() VentFittings() object { IntakeWear } object { CandleStub }
#declare LampColor = <1,.70,.40>; Gleam(Middle+<-.10,.42,-.62>, Middle+<.05,-.06,.03>, 1.45, 42)
#if (LampOn) light_source { Middle+<.9,.5,-.1>, rgb <.25,.75,.55>*.55 shadowless } light_source { EyeAt, rgb <.05,.10,.12> shadowless } #end
Neglect(.7, .35) Focus(.6, 1.55) LightPool(Middle+<.05,-.02,0>, .34, <1.45,1.22,.98>, <.42,.58,.74>)
HotspotGrown("scene266VentSlot", box { IntakeAt-<0,.03,.07>, IntakeAt+<IntakeW,IntakeH,.01> }, -.01)
