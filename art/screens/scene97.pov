/* bake
scene97
scene97_open    on scene97  Works=1
scene97_light1  on scene97  lamp middle
scene97_light2  on scene97  lamp far
*/
// Screen 97: the map of the town on the left, the corridor ahead (58).
#declare FromAfar = 1;
#include "works_corridor.inc"
View(<.72,1.5,5.35>, <-.46,1.28,10.4>, 72)
WorksCorridor() StreetLamps()
Hotspot("scene97Map", box { <-1.36,1.02,7.7>, <-1.28,2.1,9.1> })
HotspotArea("scene97to58", <-.9,.2,12>, <1.2,2.4,12.1>)
Hotspot("scene97Cart", box { <.28,.05,8.95>, <1.15,.85,10.2> })
