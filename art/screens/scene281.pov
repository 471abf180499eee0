/* bake
scene281        twin
scene281_dial1  twin on scene281  Needle=-1
scene281_dial2  twin on scene281  Needle=1
*/
// Screen 281: the Geiger counter hangs at the mended pipe and tells how strong it is.
#ifndef (Needle) #declare Needle = 0; #end
#include "dark_section.inc"
#include "dark_section_near.inc"
#declare CounterAt = transform { scale 1.25 rotate <-3,14,2> translate <1.27,1.0,-.31> }
View(<.98,1.17,-1.06>, <1.46,1.09,-.2>, 56)
NearPipes() box { <-1,-1,.3>, <4,3,.4> texture { SoakedWall } }
union { GeigerCounter(4*abs(Needle), Needle) object { GeigerFinery } transform CounterAt }
union { #for (S,-1,1,2) // its strap, slung over the pipe above
  cylinder { Placed(GeigerTop+<S*.038,.01,0>, CounterAt), <1.28,1.62,-.175>, .0055 }
  torus { .0125,.005 rotate z*90 translate GeigerTop+x*S*.038 transform CounterAt }
  #end
 Hide(<.20,.09,.04>) }
#declare TorchDust = 8; #declare TorchSide = -.25; #declare TorchBeam = 40;
TorchLight(<1.42,1.08,-.22>, 1.0)
ColdGleam(<2.7,1.0,-.8>, <1.9,1.1,0>, .8, 55)
NightFill(<1.9,1.37,.2>, 6, .45) NightFill(<1.6,.87,.2>, 5, .45)
Neglect(.4, .3) Focus(.2, 1.5)
