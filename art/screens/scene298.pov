/* bake
scene298
scene298_radiobin__sheet  on scene298  sprite 8 712x467  SuitLid=0..1
*/
// Screen 298: before the bin of suits. The counter may be held to what is in it (299).
#include "waste_lab.inc"
View(<1.20,1.60,7.75>, <1.20,.98,9.7>, 58)
ShowerRoom() HazmatBin()
TorchLight(<1.2,.95,9.5>, 1.4)
Hotspot("scene298_radiobin__sheet", box { <-.08,.35,-.1>, <1.58,1.9,.8> transform SuitBinAt })
Hotspot("scene298to299", box { <0,.1,0>, <1.5,1.35,.3> transform SuitBinAt })
