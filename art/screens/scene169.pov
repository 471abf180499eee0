/* bake
scene169
scene169_opendoor  on scene169  GateOpen=1
scene169_sign_*     on scene169  Named=1
scene169_light1    on scene169  lamp hall
scene169_light2    on scene169  lamp lobby
*/
// Screen 169: the hall behind the door of section 1. Three lines lead on (170).
#include "gate_hall_near.inc"
View(<-.8,1.38,-4.6>, <-.05,1.56,6>, 64) Neglect(.8, 1.2)
LightPool(<0,1.3,8.6>, 5.2, <1.2,1.12,.98>, <.40,.52,.62>)
AirGlow(<0,HallTop-.2,8.1>, .8, White*.22) AirGlow(<0,HallTop-.2,-1.6>, .6, White*.10)
GateHall() object { GatePlaster } AtTheGate() VisitorsLeft()
HallTube() LobbyTube() LabTubes()
object { Block(<-2.3,0,-3.5>, <-1.42,HallTop,-3.3>, .02) Hazard(.18) } // the way in from the cavern
HotspotArea("scene169to170", <-2.2,0,5>, <2.2,3.2,5.1>)
Hotspot("scene169Wheelchair", object { WheelChair rotate y*128 translate <-1.66,0,2.3> })
Hotspot("scene169Stretcher", object { Stretcher transform StretcherAt })
