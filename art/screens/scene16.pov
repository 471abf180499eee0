/* bake
scene16
scene16_propanetank  on scene16  Tank=1
*/
// Screen 16: the crate beside the racks, with a propane tank.
#include "kit.inc"
#include "items/parts.inc"
#include "store.inc"
View(<3.62,1.12,1.12>, <4.98,.70,2.45>, 64)
StoreRoom() StoreFloor()
StoreLamp(<2.6,2.05,2.0>, 1.15) DoorLight()
Gleam(<4.1,2.1,2.7>, TankAt+y*.2, 2, 21) // no wider: a second shadow of the hose looked painted on the wall
Neglect(.6, .6) LightPool(TankAt+y*.2, 1, <1.2,1.12,1>, <.55,.72,1>)
HotspotGrown("scene16PropaneTank", object { TankThing }, .02)
HotspotShape("scene16Pipes", array[4] { <5.3,1.10,3.9>, <5.3,1.6,3.9>, <5.3,1.6,1.1>, <5.3,1.10,1.1> })
HotspotArea("scene16Hose", <5.0,0,1.3>, <5.29,1.07,1.85>)
HotspotArea("scene16Chalk", <5.38,.33,1.74>, <5.39,.82,2.5>)
Hotspot("scene16Roster", object { PackerLeft })
