/* bake
scene372
*/
// Screen 372: the label of what lies in front in the locker's lock.
#include "last_corridor.inc"
View(<1.52,1.50,11.98>, <1.19,1.445,12.98>, 60)
Neglect(.35, .35) AirGlow(LastShelfAt+<.29,.10,-.08>, .14, <1,.55,.2>*.2) LightPool(<1.3,1.42,LastZ>, .45, <1.08,1,.88>, <.40,.50,.68>)
#declare CandlePower = .75; // from near by it would burn out the wall behind it
#declare ChartCorner = box { <.76,1.34,LastZ-.06>, <1.02,1.58,LastZ> };
#declare LastShrine = union { // from near by, chart and card must not pass through each other: they hang side by side
 object { LastShrine clipped_by { object { ChartCorner inverse } } }
 object { PinnedPaper(.105, .125, 8) translate <.85,1.53,LastZ> clipped_by { ChartCorner } }
 object { PinnedPaper(.105, .125, 7) translate <.89,1.43,LastZ-.012> }
 object { PinnedPaper(.095, .12, 3) rotate z*1.5 translate <.782,1.37,LastZ-.003> }
}
SuitRoom()
object { WallCrack(.4, .6, 2) translate <1.78,1.62,LastZ> }
#if (LampOn) light_source { LastShelfAt+<.28,.14,-.15>, rgb <1,.55,.2>*.34 Wide(x*.02, y*.03, 3, 3) fade_distance .3 fade_power 2 } #end
