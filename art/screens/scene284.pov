/* bake
scene284
*/
// Screen 284: the barrels. The counter may be held to the nearest (286).
#include "waste.inc"
View(<-.80,1.22,8.15>, <-2.0,.62,10.2>, 64)
WasteHall() WasteBarrels()
#declare TorchBeam = 38;
TorchLight(<-2.0,.62,9.7>, 1.15)
NightFill(<-1.9,1.9,11>, 1.0, 1.8)
HotspotGrown("scene284to286", object { WasteDrum transform HotBarrelAt }, .01)
HotspotGrown("scene284Cable", object { CoiledCable(.26, 0) translate <-3.05,0,10.25> }, .01)
