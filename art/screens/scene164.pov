/* bake
scene164
scene164_map_*  on scene164  Named=4
*/
// Screen 164: the map of the town, under glass.
#include "works_corridor.inc"
View(<-.08,1.53,8.36>, <-1.3,1.5,8.40>, 62)
WorksCorridor()
#declare LampColor = <1,.80,.52>; Shine(<-.75,2.1,8.4>, .55, 1)
Hotspot("scene164Map", box { <-1.36,1.05,7.75>, <-1.3,1.97,9.05> })
