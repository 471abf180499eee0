/* bake
scene284
*/
// Screen 284: the barrels. The counter may be held to the nearest (286).
#include "waste.inc"
View(<-.80,1.25,8.15>, <-2.05,.40,10.2>, 62)
WasteHall() WasteBarrels()
TorchLight(<-2.0,.62,9.7>, 1.3)
HotspotGrown("scene284to286", object { WasteDrum transform HotBarrelAt }, .01)
