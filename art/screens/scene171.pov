/* bake
scene171
scene171_open    on scene171  GateOpen=1
scene171_sign_*  on scene171  Named=2
scene171_light1  on scene171  lamp lobby
*/
// Screen 171: the gate, its chain (172), and two chairs.
#include "gate_hall.inc"
View(<.35,1.30,6.0>, <-.28,1.14,10>, 52)
GateHall()
LobbyTube()
#declare LampColor = Warm; Shine(ChainAt+<.25,.55,-.7>, .6, .5)
Hotspot("scene171Door", box { <-LeafW/2,0,10.1>, <LeafW/2,GateH,10.11> })
Hotspot("scene171to172", box { ChainAt-<.12,.30,.05>, ChainAt+<.12,.16,0> })
Hotspot("scene171Chairs", box { <-1.5,.02,9.1>, <-.82,1.15,9.9> })
