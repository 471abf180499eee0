/* bake
scene17
*/
// Screen 17: before the racks. How the boxes lie on them opens the side door of the train room.
#include "kit.inc"
#include "items/parts.inc"
#include "store.inc"
View(<3.25,1.2,.05>, <2.72,1,3.6>, 80)
StoreRoom() StoreFloor()
StoreLamp(<2.6,2.05,2.0>, 1.55) DoorLight()
Neglect(.5, 1) LightPool(<2.75,1,3>, 2.2, <1.2,1.12,1>, <.45,.6,.85>) AirGlow(<2.6,2.02,2>, .45, Warm*.2)
Hotspot("scene17Shelves", object { Racks })
Hotspot("scene17Shelf3", object { Rack3 translate RackAt(2) })
HotspotArea("scene17Horse", <1.7,0,1.8>, <2.15,.6,2.1>)
HotspotArea("scene17Train", <2.6,0,2.05>, <3.65,.22,2.85>)
