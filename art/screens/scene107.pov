/* bake
scene107_doorclosed
scene107_dooropen    on scene107_doorclosed  Upper=1
scene107_light1      on scene107_doorclosed  lamp upper *.4
*/
// Screen 107: at the upper end of the stairs.
#include "upper_landing.inc"
View(<4.15,4.85,2.5>, <1.5,4.72,2.95>, 84)
Neglect(.6, .8) LightPool(<1.5,4.9,2.5>, 1.3, <1.12,1.04,.92>, <.66,.74,.84>) AirGlow(<1.62,6.0,2.3>, .5, Warm*.2)
UpperLanding() UpperLights()
Hotspot("scene107to108", object { UpperDoor })
HotspotGrown("scene107Sign", object { LevelSign }, -.01)
