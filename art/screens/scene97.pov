/* bake
scene97
scene97_open    on scene97  Works=1
scene97_door_*  on scene97  Named=2
scene97_light1  on scene97  lamp middle
scene97_light2  on scene97  lamp far
*/
// Screen 97: the map of the town on the left, the corridor ahead (58).
#include "works_corridor.inc"
#include "town_map.inc"
#declare CementDust = texture { pigment { rgbt 1 } finish { diffuse 0 } } // from here the cart's trail is two panes on the tiles
View(<.72,1.5,5.35>, <-.46,1.28,10.4>, 72)
Neglect(.55, 1) LightPool(<-1.3,1.5,8.4>, 2.6, <1.08,1.03,.94>, <.74,.76,.84>) AirGlow(<0,2.38,8.6>, .55, Warm*.22)
WorksCorridor() StreetLamps() object { MapLedge }
Hotspot("scene97Map", box { <-1.36,1.02,7.7>, <-1.28,2.1,9.1> })
HotspotArea("scene97to58", <-.9,.2,12>, <1.2,2.4,12.1>)
Hotspot("scene97Cart", box { <-.03,.05,8.95>, <.90,.85,10.2> })
HotspotArea("scene97Doorway", <-1.35,0,11.1>, <-1.25,2.2,12.3>)
