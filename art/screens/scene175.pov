/* bake
scene175
scene175_digit_sheet  on scene175  sprite 10 60x80  Digit=0..9
scene175_open         on scene175  CabinetOpen=1
scene175_crowbar      on scene175_open  Crowbar=1
scene175_screwdriver  on scene175_open  Screwdriver=1
*/
// Screen 175: a cabinet that held bandages, and then tools. Its lock (215) adds up.
#include "gate_hall.inc"
View(Placed(CabinetAt+<.30,.56,-2.6>,LabsAt), Placed(CabinetAt+<.30,.54,0>,LabsAt), 40)
GateHall()
LabTubes()
#declare LampColor = Warm; Shine(Placed(CabinetAt+<.75,.95,-1.3>,LabsAt), .55, .9)
CabinetWheels("scene175_digit_sheet")
Hotspot("scene175Sign", box { <.27,.62,-.03>, <.65,1.0,0> translate CabinetAt-z*CabinetD transform LabsAt })
HotspotGrown("scene175to215", object { ToolLockCase transform CabinetWheelsAt }, .01)
Hotspot("scene175Background", box { <0,0,-CabinetD>, <CabinetW,CabinetH,0> translate CabinetAt transform LabsAt })
HotspotGrown("scene175Crowbar", object { CrowbarThing translate CabinetAt transform LabsAt }, .01)
HotspotGrown("scene175Screwdriver", object { ScrewdriverThing translate CabinetAt transform LabsAt }, .015)
