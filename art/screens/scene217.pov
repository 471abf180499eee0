/* bake
scene217
scene217_potassiumdichromate  on scene217  Granules=1
*/
// Screen 217: what is left in the barrel.
#include "chemical_store.inc"
View(FullDrumAt+y*DichromateY+<-.02,1.16,-.16>, FullDrumAt+y*DichromateY+<0,-.01,.03>, 58)
DrumRoom()
#declare LampColor = <1,.86,.62>; Shine(FullDrumAt+y*DichromateY+<-.10,1.44,-.12>, 1.1, .8) // the player leans in
Hotspot("scene217PotassiumDichromate", object { GranuleHeap })
