/* bake
scene15
scene15_propanetank  on scene15  Tank=1
scene15_light1       on scene15  lamp bulb
*/
// Screen 15: in the store room. Ahead the racks (17), right a propane tank (16).
#include "kit.inc"
#include "items/parts.inc"
#include "store.inc"
View(<2.75,1.28,.06>, <3.12,1.04,3.6>, 87)
StoreRoom() StoreFloor()
Called("bulb") StoreLamp(<2.6,2.05,2.0>, 1.55)
DoorLight()
#declare LampColor = <1,.74,.48>; Gleam(<3.5,1.3,.5>, <4.50,.22,1.9>, .8, 17) // or the blue light alone would paint the crate
Neglect(.5, 1) LightPool(<3,1,3>, 2.2, <1.2,1.12,1>, <.45,.6,.85>)
Hotspot("scene15to17", object { Racks })
HotspotGrown("scene15to16", union { object { TankPlace } object { TankThing } }, .005)
HotspotArea("scene15Horse", <1.7,0,1.8>, <2.15,.6,2.1>)
HotspotArea("scene15Train", <2.6,0,2.05>, <3.65,.22,2.85>)
