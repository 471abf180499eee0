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
#include "gate_hall_near.inc"
View(Placed(<.86,1.42,-.55>,LabsAt), Placed(<1.55,1.2,3.5>,LabsAt), 66) Neglect(.6, 1)
LightPool(Placed(<1.9,1.2,3.2>,LabsAt), 1.6, <1.1,1.05,.95>, <.35,.48,.62>)
#declare CabinetDoor = union { object { CabinetDoor }
 union { // the painter's pencil: from here only a thick one is more than a red stroke
  cylinder { 0, -y*.105, .0085 Plastic(<.42,.06,.03>) } cylinder { 0, y*.011, .009 texture { Brass } }
  cone { -y*.105, .0085, -y*.135, .0028 Matt(<.42,.25,.10>) } cone { -y*.135, .0028, -y*.145, 0 texture { Dark } }
  rotate z*4 translate <.264,.424,-.039>
 }
}
GateHall() PaintersCorner()
LabTubes()
#if (CabinetOpen & LampOn) light_source { Placed(CabinetAt+<.60,.50,-.60>,LabsAt), rgb <1,.88,.68>*.45 shadowless fade_distance .28 fade_power 2 } #end // so that one sees its back
Hotspot("scene174to177", box { <0,0,0>, <LabDoorW+.1,2.2,.01> translate <0,0,BackZ> transform LabsAt })
Hotspot("scene174to175", box { <0,0,-CabinetD>, <CabinetW,CabinetH,0> translate CabinetAt transform LabsAt })
HotspotGrown("scene174Cable", object { HungCoil(.13, BlackRubber) translate <3.1,1.55,BackZ> transform LabsAt }, .01)
CabinetWheels("scene174_digit_sheet")
