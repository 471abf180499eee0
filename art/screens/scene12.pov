/* bake
folder scenes/scene12_assets
scene12
*/
// Screen 12: the machine's dials. The game lays needles and panes on them (scale_glass.svg).
#include "scale.inc"
View(<0,1.73,-1.55>, <0,1.73,.7>, 41)
object { Machine }
object { PanelTrim }
box { <-3,0,1.6>, <3,4,1.7> texture { Rock } }
#declare LampColor = <1,.80,.52>; Gleam(<-.5,2.5,-.05>, <0,1.7,.7>, 1.35, 56)
#declare LampColor = <.4,.68,1>; Shine(<1.6,1.3,-.1>, .7, 1.2)
Neglect(.55, .4) LightPool(<-.1,1.8,.7>, .7, <1.1,1.05,1>, <.5,.62,.8>)
Hotspot("scene12_glass_01", cylinder { Dial[0], Dial[0]-z*.001, DialR })
Hotspot("scene12_glass_02", cylinder { Dial[1], Dial[1]-z*.001, DialR })
#declare Here = transform { translate 0 }
DialPlaces(Here)
