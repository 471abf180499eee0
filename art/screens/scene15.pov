/* bake
scene15
scene15_propanetank  on scene15  Tank=1
scene15_light1       on scene15  lamp bulb
*/
// Screen 15: in the store room. Ahead the racks (17), right a propane tank (16).
#include "kit.inc"
#include "items/parts.inc"
#include "store.inc"
View(<2.9,1.5,.08>, <2.95,1.10,3.6>, 90)
StoreRoom()
Called("bulb") Bulb(<2.7,2.45,1.5>, 1.9)
Hotspot("scene15to17", object { Racks })
HotspotGrown("scene15to16", union { object { TankPlace } object { TankThing } }, .005)
