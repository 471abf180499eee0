/* bake
scene216
scene216_dudoor_open  on scene216  LockDoor=2
scene216_granules     on scene216  Granules=1
scene216_lid_on    on scene216  DrumLid=1
scene216_lid_cups  on scene216  DrumLid=2
*/
// Screen 216: two barrels. The lid of the full one sits deep in it; inside is screen 217.
#include "open_sack_near.inc"
#include "chemical_store.inc"
#declare DichromateY = .68; // or the rim would hide it
#declare PowderBed = FullDrumAt+y*DichromateY;
#include "granules_near.inc"
View(<-.62,1.80,1.52>, <-.90,.76,3.02>, 64)
Neglect(.65, .6) LightPool(<-.75,.85,2.75>, .62, <1.35,1.2,1>, <.42,.58,.70>)
DrumRoom()
#declare LampColor = <1,.70,.38>; Gleam(<.5,1.5,1.9>, <-.7,.6,2.8>, 1.5, 36)
Hotspot("scene216Barrel1", cylinder { 0, y*DrumH, DrumR translate EmptyDrumAt })
Hotspot("scene216to217", cylinder { y*(DrumH-.1), y*DrumH, DrumR translate FullDrumAt })
Hotspot("scene216Label", object { DrumLabel rotate y*6 translate FullDrumAt })
HotspotGrown("scene216Glove", object { GloveThing }, .01)
