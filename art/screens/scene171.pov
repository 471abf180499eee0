/* bake
scene171
scene171_open    on scene171  GateOpen=1
scene171_sign_*  on scene171  Named=2
scene171_light1  on scene171  lamp lobby
*/
// Screen 171: the gate, its chain (172), and two chairs.
#declare Stitches = 1;
#declare FromLanding = 1;
#include "kit.inc"
#include "handwriting.inc"
#include "gate_hall_near.inc"
// From here one must see that the chain goes round both posts, and that the padlock joins its ends
#declare WoundChain = union {
 #macro ChainCurve(T) (<.084*cos(T*2*pi),-.018-.036*T,-.050*sin(T*2*pi)>) #end LinksAlong(0, 1.5)
 #macro ChainCurve(T) (<.086-.076*T,-.036-.066*pow(T,1.3),-.058-.012*T>) #end LinksAlong(0, 1)
 #macro ChainCurve(T) (<-.086+.078*T,-.074-.030*sin(T*pi/2),-.050-.020*T>) #end LinksAlong(0, 1)
 texture { ChainSteel }
}
#macro GateChain()
 union {
  #if (Chained) object { WoundChain } #else object { Chains(0) } #end
  #if (Padlocked) object { Lock(0) translate <0,-.092,-.066> } #end
  translate ChainAt
 }
#end
View(<1.35,1.35,6.3>, <-.12,1.2,10>, 62) Neglect(.65, 1)
LightPool(<.2,1,10>, 1.5, <1.05,1,.92>, <.4,.52,.62>)
TidyLock() GateHall() AtTheGate() object { NoteOnBar }
#if (!GateOpen) object { OnPosts } object { DullCase } object { LockFace } #end
Called("lobby") WhiteTube(<0,HallTop-.06,8.1>, x, 0, .9)
#declare LampColor = <1,.72,.42>; Gleam(<1.7,2.6,8.3>, <.3,.8,10.1>, 1.0, 38)
Hotspot("scene171Door", box { <-LeafW/2,0,10.1>, <LeafW/2,GateH,10.11> })
Hotspot("scene171to172", box { ChainAt-<.12,.30,.05>, ChainAt+<.12,.16,0> })
Hotspot("scene171Chairs", box { <-1.5,.02,9.1>, <-.82,1.15,9.9> })
