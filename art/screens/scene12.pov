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
// What its brass mirrors: the dark hall, the lamp that hangs over the machine, the cabin's light, and the cold of the gallery
sphere {
 0, 9 hollow pigment { gradient y scale 18 translate -y*9 color_map { [.3 rgb <.004,.005,.006>] [.52 rgb <.016,.018,.024>] [.8 rgb <.05,.045,.04>] } }
 finish { diffuse 0 emission 1 } no_image no_shadow no_radiosity }
LightSeen(<-1.1,3.2,-1.4>, <1.9,.6,1>, <4.2,3.3,2.05>)
LightSeen(<-2.5,1.7,-2.2>, <.7,1.3,1>, <.9,.66,.40>)
LightSeen(<1.3,-.7,-1.3>, <1.7,.3,1>, <1.7,2.4,3.2>)
LightSeen(<2.8,1.2,-1.2>, <.25,1.2,1>, <.4,.7,1.1>)
LightPool(<-.12,1.74,.7>, .66, <1.2,1.13,1.04>, <.36,.46,.62>)
Hotspot("scene12_glass_01", cylinder { Dial[0], Dial[0]-z*.001, DialR })
Hotspot("scene12_glass_02", cylinder { Dial[1], Dial[1]-z*.001, DialR })
#declare Here = transform { translate 0 }
DialPlaces(Here)
