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
object { HotPipes } object { PipeCare } box { <-1,-1,.3>, <4,3,.4> texture { SoakedWall } }
object { GeigerCounter(4*abs(Needle), Needle) transform CounterAt }
union { #for (S,-1,1,2) // its strap, slung over the pipe above
  cylinder { Placed(GeigerTop+<S*.038,.01,0>, CounterAt), <1.30,1.62,-.175>, .0055 } torus { .0125,.005 rotate z*90 translate GeigerTop+x*S*.038 transform CounterAt } #end
 Hide(<.20,.09,.04>) }
#declare TorchDust = 8;
#declare TorchSide = .16; #declare TorchBeam = 40;
TorchLight(<1.38,1.12,-.22>, .85)
NightFill(<1.0,.8,-.5>, 1.0, .7)
