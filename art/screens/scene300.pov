/* bake
scene300
scene300_geigercounter  on scene300  Counter=3
*/
// Screen 300: out on the grating. A desk in its niche (322); the walkway leads on past containers (302).
#include "walkway.inc"
View(<.42,1.60,.35>, <-.78,.92,5>, 68)
Walkway()
TorchLight(<-1.6,.55,4.7>, 1.7)
Hotspot("scene300to322", object { FieldDesk transform DeskAt })
HotspotShape("scene300to302", array[4] { <-.85,0,3.6>, <.9,0,3.6>, <1.0,2.0,7>, <-.85,2.0,7> })
