/* bake
scene281        twin
scene281_dial1  twin on scene281  Needle=-1
scene281_dial2  twin on scene281  Needle=1
*/
// Screen 281: the Geiger counter hangs at the mended pipe and tells how strong it is.
#ifndef (Needle) #declare Needle = 0; #end
#include "dark_section.inc"
#include "hot_pipes_near.inc"
#declare CounterAt = transform { scale 1.25 rotate <-3,14,2> translate <1.27,1.0,-.31> }
View(<.98,1.17,-1.06>, <1.46,1.09,-.2>, 56)
object { WornPipes } box { <-1,-1,.3>, <4,3,.4> texture { SoakedWall } }
union { GeigerCounter(4*abs(Needle), Needle) object { GeigerFinery } transform CounterAt }
#macro StrapEnd(S) // a flat strap, folded round the handle and riveted to itself
 #local StrapFoot = Placed(GeigerTop+x*S*.034, CounterAt); #local Rise = vnormalize(<1.28,1.62,-.175>-StrapFoot);
 #local HandleWay = vnormalize(Placed(GeigerTop+x, CounterAt)-Placed(GeigerTop, CounterAt));
  #local Front = vnormalize(vcross(HandleWay, Rise)); #local Breadth = vcross(Rise, Front);
 union {
  cylinder { -x*.0078, x*.0078, .0155 }
  prism { linear_spline -.0078, .0078, 5, <-.0155,0>, <.0155,0>, <.0035,.040>, <-.0035,.040>, <-.0155,0> matrix <0,0,1, 1,0,0, 0,1,0, 0,0,0> }
  Block(<-.0078,.036,-.0032>, <.0078,.41,.0012>, .001)
  #for (K,-1,1,2) cylinder { <K*.0062,.038,-.0032>, <K*.0062,.41,-.0032>, .0004 pigment { rgb <.30,.18,.09> } } #end // its seams
  sphere { 0, .0052 scale <1,1,.5> translate <0,.050,-.0035> texture { Brass } }
  matrix <Breadth.x,Breadth.y,Breadth.z, Rise.x,Rise.y,Rise.z, Front.x,Front.y,Front.z, StrapFoot.x,StrapFoot.y,StrapFoot.z>
 }
#end
union { StrapEnd(-1) StrapEnd(1) Hide(<.20,.09,.04>) }
#declare TorchDust = 8; #declare TorchSide = -.25; #declare TorchBeam = 40;
TorchLight(<1.42,1.08,-.22>, 1.0)
ColdGleam(<2.7,1.0,-.8>, <1.9,1.1,0>, .8, 55)
NightFill(<1.9,1.37,.2>, 6, .45) NightFill(<1.6,.87,.2>, 5, .45)
Neglect(.4, .3) Focus(.2, 1.9)
