/* bake
scene175
scene175_digit_sheet  on scene175  sprite 10 60x80  Digit=0..9
scene175_open         on scene175  CabinetOpen=1
scene175_crowbar      on scene175_open  Crowbar=1
scene175_screwdriver  on scene175_open  Screwdriver=1
*/
// Screen 175: a cabinet that held bandages, and then tools. Its lock (215) adds up.
#include "gate_hall_near.inc"
View(Placed(CabinetAt+<-.12,.74,-2.55>,LabsAt), Placed(CabinetAt+<.40,.70,-.3>,LabsAt), 59) Neglect(.45, .6)
LightPool(Placed(CabinetAt+<.45,.6,-.3>,LabsAt), .9, <1.1,1.05,.95>, <.4,.55,.7>)
GateHall() PaintersCorner()
// The tube, made broad: as a line it would rule the shadow of the cabinet's top across its back
#declare LampColor = <.82,.95,1>;
Called("labs")
#if (LampOn)
 light_source {
  Placed(CabinetAt+<.1,1.5,-1.9>,LabsAt), rgb LampColor*.6 fade_distance 2 fade_power 2
  Wide(x*.45, y*.45, 5, 5)
 }
#end
LampDone()
CabinetWheels("scene175_digit_sheet")
Hotspot("scene175Sign", box { <.27,.62,-.03>, <.65,1.0,0> translate CabinetAt-z*CabinetD transform LabsAt })
HotspotGrown("scene175Cable", object { HungCoil(.13, BlackRubber) translate <3.1,1.55,BackZ> transform LabsAt }, .01)
HotspotGrown("scene175to215", object { ToolLockCase transform CabinetWheelsAt }, .01)
Hotspot("scene175Background", box { <0,0,-CabinetD>, <CabinetW,CabinetH,0> translate CabinetAt transform LabsAt })
HotspotGrown("scene175Crowbar", object { CrowbarThing translate CabinetAt transform LabsAt }, .01)
HotspotGrown("scene175Screwdriver", object { ScrewdriverThing translate CabinetAt transform LabsAt }, .015)
Hotspot("scene175List", box { <.09,.38,-.04>, <.26,.62,-.03> translate CabinetAt-z*CabinetD transform LabsAt })
Hotspot("scene175Bottles", object { RowOf("AnyBottle", 3, .1, 2) translate <.1,CabinetH,-.14> translate CabinetAt transform LabsAt })
