/* bake
folder scenes/scene12_assets
scene12
*/
// Screen 12: the machine's dials. The game lays needles and panes on them (scale_glass.svg).
#include "scale.inc"
View(<0,1.73,-1.55>, <0,1.73,.7>, 35)
object { Machine }
#declare LampColor = <1,.86,.64>;
Shine(<-.5,2.6,-.9>, 1.7, 1.2)
#declare LampColor = Cold;
Shine(<1.4,1.5,-1.6>, .25, 2)
Hotspot("scene12_glass_01", cylinder { Dial[0], Dial[0]-z*.001, DialR })
Hotspot("scene12_glass_02", cylinder { Dial[1], Dial[1]-z*.001, DialR })
#declare Here = transform { translate 0 }
DialPlaces(Here)
