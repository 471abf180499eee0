/* bake
scene272
scene272_rebar_open  on scene272  BarsUp=1 RibJack=1
scene272_signs_*     on scene272  WingNamed=1
*/
// Screen 272: the dark section as one comes in; ribs of rust, and two ways at the end (276).
#include "dark_section.inc"
#include "dark_section_hall.inc"
View(<.1,1.5,-.9>, <-.05,1.35,9>, 68)
#undef TornBar
#macro TornBar(A, Way, Out, Down, Kick) // each was torn another way
 #local R = seed(int(500+A.z*97+A.x*31)); #local Aside = vcross(y,Way); #local Long = .25+.75*rand(R);
 #local B = A+Way*(.22+.35*Out)-y*.02; #local C = B+(Way*(.10+.25*rand(R))+Aside*.40*(rand(R)-.5)-y*(.03+.22*rand(R)))*Long;
 BentBar(array[4] { A, B, C, C+(Way*.35*(rand(R)-.35)+Aside*.60*(rand(R)-.5)-y*(.06+Down))*Long }, .0095)
#end
#include "plain_beam_afar.inc"
DarkSection() object { SoldiersGate Matt(ArmyOlive) }
object { CableBox translate <2.59,2.62,9.4> } // where the hanging cable ends
TorchLight(<-.1,1.0,8>, 2.3)
NightFill(<.2,3.7,6>, 1.4, 2.2)
DoorGlow() SoldiersGlow()
#if (LampOn) // the bars end on a wall, not in the dark
 light_source { <1.3,1.5,9.9>, rgb <1,.84,.64>*5 shadowless spotlight point_at <2.66,1.2,10.5> radius 20 falloff 42 fade_distance .6 fade_power 2 }
#end
AirBeam(<1.3,5.2,5.4>, <.2,0,5.8>, 13, <.10,.24,.42>*2.4) // the hole that the ceiling left
Neglect(.6, 1) LightPool(<-.3,1.1,8.4>, 3.2, <1.55,1.32,1.05>, <.80,.95,1.15>) Haze(<.012,.022,.030>, 40)
// Round the slabs' feet lies what broke off them, and some light falls on the right one's broken side
#local S = seed(4);
#for (K,0,1)
 #local Foot = Chosen(array[2] {<1.42,.04,3.95>,<-1.93,.04,4.97>}, K); #local Along = Chosen(array[2] {<.50,0,-1.08>,<.44,0,.93>}, K);
 #for (I,0,25)
  #local Big = .07+.17*pow(rand(S),2);
  object {
   Chunk(mod(I*3,8)) scale Big*<1.2,.7,1> rotate <20*rand(S),360*rand(S),20*rand(S)>
   translate Foot+Along*I/25+<.10*(rand(S)-.6),0,.16*(rand(S)-.6)> texture { WetBreak } texture { SoakedFoot }
  }
 #end
#end
NightFill(<.75,.75,3.1>, 5, .7)
HotspotArea("scene272to276", <-1.9,.3,9>, <2.6,2.8,9.1>)
Hotspot("scene272Litter", object { Litter transform LitterAt })
