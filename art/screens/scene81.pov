/* bake
scene81
scene81_sledgehammer  on scene81  Hammer=1
scene81_light1        on scene81  lamp cage
*/
// Screen 81: the supply room, and the wall of cement that was not enough for all the halls.
#include "works_corridor.inc"
View(<1.62,1.5,3.35>, <4.4,.82,4.2>, 74)
SupplyRoom()
#declare LampColor = <1,.80,.52>; Called("cage") Pendant(<3.42,2.06,3.72>, <.40,.14,.03>, 2, 1.95)
Hotspot("scene81Shelf1", box { <4.1,0,2.6>, <4.5,1.45,5.6> })
Hotspot("scene81Shelf2", box { <2.2,0,5.2>, <4.1,2.0,5.7> })
HotspotGrown("scene81Sledgehammer", object { SledgehammerThing }, .008)
