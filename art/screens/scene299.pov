/* bake
scene299        twin
scene299_dial1  twin on scene299  Needle=-1
scene299_dial2  twin on scene299  Needle=1
*/
// Screen 299: the counter on the rim of the bin of suits; it ticks for a mask.
#include "waste_lab.inc"
#declare SuitLid = 1; #declare TorchDust = 0;
#declare CounterAt = transform { rotate y*8 translate <1.16,.948,9.385> }
View(<1.24,1.20,8.98>, <1.25,1.01,9.5>, 52)
ShowerRoom() HazmatBin()
object { GeigerCounter(3*abs(Needle), Needle) transform CounterAt }
#declare TorchSide = .12; #declare TorchBeam = 44;
TorchLight(<1.28,1.04,9.5>, 1.1)
#declare LampColor = TorchWhite; Shine(<1.5,1.55,9.2>, .55, .8) // what the lid gives back
