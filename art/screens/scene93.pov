/* bake
scene93
*/
// Screen 93: the brass plate over the valves.
#include "boiler_room.inc"
#include "water_panels_near.inc"
#declare Size = ValveScale;
View(<1.5,1.15,-4.6>*Size, <.05,1.70,0>*Size, 40)
Neglect(.5, .15) LightPool(y*1.38*Size, .2, <1.1,1.05,1>, <.45,.5,.6>)
union { ValvesFromNear() scale Size }
BoilerGleam(y*1.38*Size, .45)
Hotspot("scene93Label", object { HomePlate translate y*1.38 scale Size })
