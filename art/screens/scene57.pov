/* bake
scene57
scene57_open    on scene57  Supplies=1 Hammer=1
scene57_door_*  on scene57  Named=1
scene57_light1  on scene57  lamp middle
*/
// Screen 57: before the supply room. Its lock wants a key.
#include "works_corridor.inc"
View(<-.72,1.38,3.86>, <1.3,1.12,4.08>, 64)
WorksCorridor()
#declare LampColor = <1,.76,.46>; Called("middle") GlobeLamp(<-.2,2.4,3.3>, .13, 1.3)
#if (Supplies) SupplyLamp(1.8) #end
Hotspot("scene57Door", box { <1.2,0,3.6>, <1.4,2.06,4.5> })
