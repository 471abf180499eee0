/* bake
scene148
scene148_text_*     on scene148  Words=1
scene148_unlocked   on scene148  Section1=1
scene148_door_open  on scene148  Section1=2
scene148_gate_open  on scene148_door_open  GateOpen=1
*/
// Screen 148: the door of section 1 (169), and the panel beside it (162).
#include "cavern.inc"
View(Placed(<1.9,1.7,-9.8>,Section1At), Placed(<.7,3.2,0>,Section1At), 66)
Cavern()
CavernLamps()
DoorLamp()
#declare LampColor = <1,.74,.42>; Shine(Placed(<3.9,2.5,-1.2>,Section1At), .5, 1) // on the panel
Hotspot("scene148Door", box { <-2.3,0,0>, <2.3,4.4,.1> transform Section1At })
HotspotGrown("scene148to162", object { DoorPanel transform DoorPanelAt transform Section1At }, .012)
