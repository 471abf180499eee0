/* bake
scene223
scene223_redlight            on scene223  Pilot=1
scene223_greenlight          on scene223  Pilot=2
scene223_networkcard_broken  on scene223  Card=1
scene223_networkcard_fixed   on scene223  Card=2
scene223_text_*              on scene223  Named=1
scene223_light1              on scene223  lamp bank
scene223_light2           on scene223  Busy=1
scene223_light3           on scene223  Busy=2
scene223_light4           on scene223  Busy=3
*/
// Screen 223: the bank with the network's slot (224).
#include "network_near.inc"
#include "fallen_tape.inc"
View(<1.55,1.35,.15>, <1.80,1.22,2.2>, 62)
Neglect(.45, .7) LightPool(NetworkAt+<.32,.25,0>, .8, <1.2,1.12,1>, <.82,.86,.95>) AirGlow(NetworkAt+<.30,.30,-.10>, .34, <1,.6,.3>*.16)
RoomItself() Bank() object { SlotFittings }
Called("bank") ColdLight(<1.5,2.3,.8>, 1.3)
SlotLight()
object { FallenTape }
// Those who kept the bank running made it their own: strips of tape for names
union {
 #local S = seed(9); #for (I,0,3) #local P = Chosen(array[4] {<.80,1.505,0>,<1.00,1.50,0>,<2.30,1.435,0>,<2.55,1.43,0>}, I);
  union {
   box { <0,0,-.0285>, <.10+.03*rand(S),.017,-.0275> Matt(<.50,.46,.34>) }
   #for (K,0,2) box { <.010+K*.027,.006,-.0288>, <.026+K*.027,.0095,-.0284> Matt(.05) } #end rotate z*(4*rand(S)-2)
   translate P
  }
  #end
 translate z*2.2 }
// Where the racks end, the mains come down the wall
union {
 #for (I,0,2)
  object {
   PipeRun(array[2] {<3.05,0,2.02-I*.07>,<3.05,2.7,2.02-I*.07>}, .016)
   FinePaint(Chosen(array[3] {<.30,.10,.03>,<.12,.15,.17>,<.30,.22,.05>}, I))
  }
 #end
 #for (I,0,3) object { Block(<3.02,.45+I*.6,1.84>, <3.09,.48+I*.6,2.06>, .003) texture { Zinc } } #end }
Hotspot("scene223Servers1", box { <.72,.1,2.17>, <1.44,RackH,2.2> })
Hotspot("scene223Servers2", box { <2.16,.1,2.17>, <2.88,RackH,2.2> })
Hotspot("scene223to224", box { NetworkAt-z*.05, NetworkAt+<.72,.63,0> })
