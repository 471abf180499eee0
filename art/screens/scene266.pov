/* bake
scene266
scene266_slide_inside   on scene266  Slide=1
scene266_slide_outside  on scene266  Slide=2
*/
// Screen 266: the vent. A hand doesn't fit between its bars; neither a hanger nor a spoon were the right tool.
#include "cellar_fittings.inc"
#declare Middle = IntakeAt+<IntakeW/2,IntakeH/2-.02,0>;
View(Middle+<-.10,.13,-.88>, Middle+<-.01,-.01,0>, 56)
VentRoom() VentFittings()
#declare LampColor = <1,.84,.60>; Shine(Middle+<-.30,.26,-.52>, 1.25, .5)
#if (LampOn) light_source { Middle+<.5,-.2,-.6>, rgb <.25,.50,.34>*.5 shadowless } #end
HotspotGrown("scene266VentSlot", box { IntakeAt-<0,.03,.07>, IntakeAt+<IntakeW,IntakeH,.01> }, -.01)
