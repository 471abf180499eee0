/* bake
scene175
scene175_digit_sheet  on scene175  sprite 10 60x80  Digit=0..9
scene175_open         on scene175  CabinetOpen=1
scene175_crowbar      on scene175_open  Crowbar=1
scene175_screwdriver  on scene175_open  Screwdriver=1
*/
// Screen 175: a cabinet that held bandages, and then tools. Its lock (215) adds up.
#include "gate_hall.inc"
#include "stains.inc"
#include "marks.inc"
#declare CabinetWhite = FinePaint(<.27,.31,.27>) // its body: unlike the door, or the open one would be cut out with holes
#declare CabinetDoor = union { object { CabinetDoor }
 object { Fingered(.075) translate <.85,.52,-.0303> } object { Scores(<.25,.17,-.0306>, <.88,.26,-.0306>, 16, .05, 2) }
 #for (I,0,3) object { Stain(Chosen(array[4] {.10,.5,.22,.12}, I), Chosen(array[4] {.4,.2,.3,.5}, I), RustStain*3) translate Chosen(array[4] {<.065,.92,-.029>,<.55,.25,-.029>,<.78,1.1,-.029>,<.85,.98,-.0293>}, I) } #end
 object { Label(30, .27, .36) rotate y*180 rotate z*3 translate <.52,.57,0> } }
View(Placed(CabinetAt+<.30,.56,-2.6>,LabsAt), Placed(CabinetAt+<.30,.54,0>,LabsAt), 40)
GateHall()
#if (CabinetOpen) box { <.02,.02,-.016>, <CabinetW-.02,CabinetH-.02,-.01> // a drilled board for hooks
 pigment { function { min(.99, sqrt(pow(mod(x,.04)-.02,2)+pow(mod(y,.04)-.02,2))/.03) } pigment_map { [.10 rgb .015] [.14 bozo turbulence .8 scale .2 color_map { [.2 rgb <.19,.135,.075>] [.8 rgb <.30,.22,.125>] }] } } translate CabinetAt transform LabsAt } #end
// The tube, made broad: as a line it would rule the shadow of the cabinet's top across its back
#declare LampColor = <.82,.95,1>; Called("labs") #if (LampOn) light_source { Placed(CabinetAt+<.1,1.5,-1.9>,LabsAt), rgb LampColor*.85 fade_distance 2 fade_power 2 Wide(x*.45, y*.45, 5, 5) } #end LampDone()
#declare LampColor = Warm; Shine(Placed(CabinetAt+<.75,.95,-1.3>,LabsAt), .55, .9)
CabinetWheels("scene175_digit_sheet")
Hotspot("scene175Sign", box { <.27,.62,-.03>, <.65,1.0,0> translate CabinetAt-z*CabinetD transform LabsAt })
HotspotGrown("scene175to215", object { ToolLockCase transform CabinetWheelsAt }, .01)
Hotspot("scene175Background", box { <0,0,-CabinetD>, <CabinetW,CabinetH,0> translate CabinetAt transform LabsAt })
HotspotGrown("scene175Crowbar", object { CrowbarThing translate CabinetAt transform LabsAt }, .01)
HotspotGrown("scene175Screwdriver", object { ScrewdriverThing translate CabinetAt transform LabsAt }, .015)
