/* bake
scene174
scene174_digit_sheet   on scene174  sprite 10 20x25  Digit=0..9
scene174_cabinet_open  on scene174  CabinetOpen=1
scene174_crowbar       on scene174_cabinet_open  Crowbar=1
scene174_screwdriver   on scene174_cabinet_open  Screwdriver=1
scene174_sign_*        on scene174  Named=1
scene174_light1        on scene174  lamp labs
*/
// Screen 174: the way to the laboratories (177), and a cabinet beside it (175).
#include "gate_hall.inc"
View(Placed(<.98,1.36,-1.3>,LabsAt), Placed(<1.46,1.36,3.5>,LabsAt), 56)
GateHall()
LabTubes()
Hotspot("scene174to177", box { <0,0,0>, <LabDoorW+.1,2.2,.01> translate <0,0,BackZ> transform LabsAt })
Hotspot("scene174to175", box { <0,0,-CabinetD>, <CabinetW,CabinetH,0> translate CabinetAt transform LabsAt })
CabinetWheels("scene174_digit_sheet")
