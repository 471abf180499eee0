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
#declare LampColor = <1,.86,.64>; Shine(<-2.3,2.2,10.5>, .9, 1)
TorchLight(Placed(<0,.08,-.02>, CounterAt), .9)
