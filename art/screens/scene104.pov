/* bake
scene104
scene104_lightblink  on scene104  lamp tube
scene104_light1      on scene104  lamp below *.3
scene104_light2      on scene104  lamp up *.4
*/
// Screen 104: in the stairwell. The way down has fallen; the way up is whole (106).
#include "stairs.inc"
View(<1.60,1.85,2.62>, <4.3,.55,2.98>, 84)
Stairwell() object { HallGlimpse } WellLights()
HotspotShape("scene104Chasm", array[4] { <6.8,1.3,2.95>, <6.8,1.3,1.7>, <3.2,-.7,1.7>, <3.2,-.7,2.95> })
HotspotShape("scene104to106", array[4] { <3.0,0,4.4>, <5.7,3.6,4.4>, <5.7,3.2,3.1>, <3.0,0,3.1> })
