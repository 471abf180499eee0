/* bake
scene164
scene164_map_*  on scene164  Named=4
*/
// Screen 164: the map of the town.
#include "works_corridor.inc"
#include "town_map.inc"
View(<.04,1.50,7.95>, <-1.3,1.53,8.43>, 70)
Neglect(.3, .5) TubeGlow(<-1.05,2.04,8.4>, z*.27, .2, Warm*.17)
WorksCorridor()
object { MapLedge }
#declare LampColor = <1,.80,.52>; Gleam(<-.66,2.04,8.4>, <-1.3,1.40,8.42>, .62, 74)
#declare LampColor = <1,.66,.34>; Shine(<-.62,1.95,9.75>, .55, .8) // on the window beside it
#declare LampColor = <.5,.72,1>; Shine(<.2,1.9,6.6>, .4, 1.6)
Hotspot("scene164Map", box { <-1.36,1.05,7.75>, <-1.3,1.97,9.05> })
