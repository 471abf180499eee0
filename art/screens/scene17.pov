/* bake
scene17
*/
// Screen 17: before the racks. How the boxes lie on them opens the side door of the train room.
#include "kit.inc"
#include "items/parts.inc"
#include "store.inc"
View(<2.75,1.14,.05>, <2.75,.86,3.6>, 79)
StoreRoom()
StoreLamp(<2.45,2.35,1.5>, 2.1)
Hotspot("scene17Shelves", object { Racks })
Hotspot("scene17Shelf3", object { Rack3 translate RackAt(2) })
Hotspot("scene17Horse", object { PackedHorse scale .85 rotate y*-14 translate <1.72,.005,1.98> })
