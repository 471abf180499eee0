/* bake
scene93
*/
// Screen 93: the brass plate over the valves.
#include "kit.inc"
#include "water_panels.inc"
View(<.16,.10,-7>, <0,-.02,0>, 21)
object { ValvePlate translate -y*1.38 }
object { Behind scale 4 }
PanelLight()
Hotspot("scene93Label", object { HomePlate })
