/* bake
scene266
scene266_slide_inside   on scene266  Slide=1
scene266_slide_outside  on scene266  Slide=2
*/
// Screen 266: the vent. A hand doesn't fit between its bars; neither a hanger nor a spoon were the right tool.
#include "pipe_cellar.inc"
#declare Middle = IntakeAt+<IntakeW/2,IntakeH/2-.02,0>;
View(Middle+<-.03,.05,-.62>, Middle, 60)
VentRoom()
#declare LampColor = <1,.84,.60>; Shine(Middle+<-.28,.30,-.50>, .62, .5)
#if (LampOn) light_source { Middle+<.5,-.2,-.6>, rgb <.25,.50,.34>*.5 shadowless } #end
HotspotGrown("scene266VentSlot", box { IntakeAt-<0,.03,.07>, IntakeAt+<IntakeW,IntakeH,.01> }, -.01)
