/* bake
scene59
scene59_door_*  on scene59  Named=2
*/
// Screen 59: the door of maintenance and its keypad (103).
#include "works_corridor.inc"
View(<.42,1.42,13.75>, <.2,1.24,15.6>, 66)
WorksCorridor()
#declare LampColor = <1,.76,.46>; GlobeLamp(<.5,2.45,14.4>, .13, 1.1)
Hotspot("scene59Door", box { <-.5,0,15.5>, <.5,2.1,15.6> })
HotspotGrown("scene59to103", box { <.72,1.14,15.49>, <.94,1.48,15.6> }, .01)
