/* bake
scene148
scene148_text_*     on scene148  Words=1
scene148_unlocked   on scene148  Section1=1
scene148_door_open  on scene148  Section1=2
scene148_gate_open  on scene148_door_open  GateOpen=1
*/
// Screen 148: the door of section 1 (169), and the panel beside it (162).
#include "cavern.inc"
#include "cavern_left.inc"
View(Placed(<1.9,1.7,-9.8>,Section1At), Placed(<.7,2.9,0>,Section1At), 68) Neglect(.8, 1.6)
LightPool(Placed(<.9,2.2,0>,Section1At), 4.2, <1.22,1.16,1.04>, <.36,.46,.74>)
AirGlow(Placed(<-3.7,.35,-.75>,Section1At), .7, Amber*.22) AirGlow(Placed(<3.62,2.25,-.3>,Section1At), .35, <.30,.03,.015>)
Cavern() CavernLeft()
CavernLamps()
DoorLamp()
#declare LampColor = <1,.74,.42>; Shine(Placed(<3.9,2.5,-1.2>,Section1At), .5, 1) // on the panel
Hotspot("scene148Door", box { <-2.3,0,0>, <2.3,4.4,.1> transform Section1At })
HotspotGrown("scene148to162", object { DoorPanel transform DoorPanelAt transform Section1At }, .012)
