/* bake
scene107_doorclosed
scene107_dooropen    on scene107_doorclosed  Upper=1
scene107_light1      on scene107_doorclosed  lamp upper *.4
*/
// Screen 107: at the upper end of the stairs.
#include "upper_landing.inc"
View(<4.15,4.85,2.5>, <1.5,4.72,2.95>, 84)
UpperLanding() UpperLights()
Hotspot("scene107to108", object { UpperDoor })
HotspotGrown("scene107Sign", object { LevelSign }, -.01)
