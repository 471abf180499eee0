/* bake
scene281        twin
scene281_dial1  twin on scene281  Needle=-1
scene281_dial2  twin on scene281  Needle=1
*/
// Screen 281: the Geiger counter hangs at the mended pipe and tells how strong it is.
#ifndef (Needle) #declare Needle = 0; #end
#include "dark_section.inc"
#declare CounterAt = transform { rotate <-6,7,2> translate <1.30,1.03,-.30> }
View(<1.40,1.20,-.90>, <1.43,1.105,-.25>, 60)
object { HotPipes } box { <-1,-1,.3>, <4,3,.4> texture { RibWall } }
object { GeigerCounter(4*abs(Needle), Needle) transform CounterAt }
cylinder { <1.30,1.20,-.15>, <1.30,1.197,-.32>, .007 texture { Zinc } }
#declare TorchDust = 8;
TorchLight(<1.45,1.14,-.22>, .95)
