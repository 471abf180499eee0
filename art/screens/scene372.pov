/* bake
scene372
*/
// Screen 372: the label of what lies in front in the locker's lock.
#include "last_corridor.inc"
View(<1.52,1.50,11.98>, <1.19,1.445,12.98>, 60)
Neglect(.35, .35) AirGlow(LastShelfAt+<.29,.10,-.08>, .14, <1,.55,.2>*.2) LightPool(<1.3,1.42,LastZ>, .45, <1.08,1,.88>, <.40,.50,.68>)
#declare CandlePower = .75; // from near by it would burn out the wall behind it
SuitRoom()
object { EdgeWear(.36, .46, 2) translate -z*.0015 transform LastLabelAt2 }
object { Streak(.5, .6, <.012,.010,.008>) rotate z*180 translate <1.51,1.36,LastZ> } object { WallCrack(.4, .6, 2) translate <1.78,1.62,LastZ> }
#if (LampOn) light_source { LastShelfAt+<.28,.14,-.15>, rgb <1,.55,.2>*.34 Wide(x*.02, y*.03, 3, 3) fade_distance .3 fade_power 2 } #end
