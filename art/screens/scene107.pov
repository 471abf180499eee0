/* bake
scene107_doorclosed
scene107_dooropen    on scene107_doorclosed  Upper=1
scene107_light1      on scene107_doorclosed  lamp upper *.4
*/
// Screen 107: at the upper end of the stairs.
#include "stairs.inc"
View(<3.6,5.15,3.0>, <1.5,4.98,2.72>, 80)
Stairwell() object { HallGlimpse } WellLights()
Hotspot("scene107to108", object { UpperDoor })
HotspotGrown("scene107Sign", object { LevelSign }, -.01)
