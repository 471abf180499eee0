/* bake
scene298
scene298_radiobin__sheet  on scene298  sprite 8 712x467  SuitLid=0..1
*/
// Screen 298: before the bin of suits. The counter may be held to what is in it (299).
#include "waste_lab.inc"
#include "waste_bin_near.inc"
View(<1.64,1.74,7.12>, <1.20,.98,9.7>, 62)
ShowerRoom() HazmatBin() object { BinWear transform SuitBinAt } WaitingClothes()
#declare TorchDust = 0;
TorchLight(<1.15,.95,9.5>, 1.3)
NightFill(<2.7,1.5,9.7>, 1.3, 1.5)
Neglect(.6, .8)
Hotspot("scene298_radiobin__sheet", box { <-.10,.55,-.1>, <1.60,2.0,.8> transform SuitBinAt })
Hotspot("scene298to299", box { <0,.1,0>, <1.5,1.35,.3> transform SuitBinAt })
