/* bake
scene286        twin
scene286_dial1  twin on scene286  Needle=-1
scene286_dial2  twin on scene286  Needle=1
*/
// Screen 286: the counter on the lid of a barrel, which makes it race.
#include "waste.inc"
#ifndef (Needle) #declare Needle = 0; #end
#declare TorchDust = 0;
#declare CounterAt = transform { rotate y*-40 translate <-2.05,.862,9.85> }
View(Placed(<.03,.16,-.46>, CounterAt), Placed(<.025,.074,0>, CounterAt), 52)
WasteHall() WasteBarrels()
object { GeigerCounter(5*abs(Needle), Needle) transform CounterAt }
NightFill(<-2.6,1.9,11.2>, .8, 1.4)
#declare LampColor = TorchWhite; Shine(Placed(<.28,.42,-.42>, CounterAt), .85, .8) // the torch is held above the rim
TorchLight(Placed(<0,.08,-.02>, CounterAt), .45)
