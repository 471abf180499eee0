/* bake
scene217
scene217_potassiumdichromate  on scene217  Granules=1
*/
// Screen 217: what is left in the barrel.
#include "chemical_store.inc"
View(FullDrumAt+<-.02,1.22,-.16>, FullDrumAt+<0,.05,.03>, 58)
DrumRoom()
#declare LampColor = <1,.86,.62>; Shine(FullDrumAt+<-.10,1.5,-.12>, 1.1, .8) // the player leans in
Hotspot("scene217PotassiumDichromate", object { GranuleHeap })
