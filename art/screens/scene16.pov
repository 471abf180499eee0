/* bake
scene16
scene16_propanetank  on scene16  Tank=1
*/
// Screen 16: the crate beside the racks, with a propane tank.
#include "kit.inc"
#include "items/parts.inc"
#include "store.inc"
View(<3.95,1.15,1.55>, <4.86,.66,2.3>, 56)
StoreRoom()
Bulb(<2.7,2.45,1.5>, 1.9)
HotspotGrown("scene16PropaneTank", object { TankThing }, .02)
