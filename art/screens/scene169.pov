/* bake
scene169
scene169_opendoor  on scene169  GateOpen=1
scene169_sign_*     on scene169  Named=1
scene169_gate_*     on scene169  Forbids=1
scene169_light1    on scene169  lamp hall
scene169_light2    on scene169  lamp lobby
*/
// Screen 169: the hall behind the door of section 1. Three lines lead on (170).
#include "gate_hall_near.inc"
// From afar a scarf that hangs straight looks like a traffic cone, so the chair stands aside and a little aslant
#declare ScarfPath = spline {
 cubic_spline -.1, <-.42,.48,9.0> 0, <-.40,.476,9.17> .12, <-.39,.474,9.36> .22, <-.375,.476,9.53> .28, <-.35,.458,9.65> .34, <-.30,.40,9.72>
  .40, <-.235,.43,9.81> .47, <-.16,.62,9.93> .54, <-.085,.98,10.02> .585, <-.05,1.30,10.058> .61, <-.045,1.376,10.10> .635, <-.045,1.30,10.142>
  .70, <-.042,.95,10.18> .78, <-.02,.58,10.28> .84, <-.01,.45,10.42> .90, <0,.535,10.57> .95, <0,.524,10.70> 1, <0,.52,10.86> 1.1, <0,.5,11>
}
#include "gate_scarf.inc"
#declare Visit = union {
 object { AnyChair(<.2,.1,.05>, 0) rotate y*180 translate <.21,0,.24> rotate y*38 translate <-.38,0,9.18> }
 object { WheelChair translate z*10.72 }
 object { Scarf }
 object { Needles }
 translate -x*1.16
}
// To the laboratories, whose own sign is round the corner
#declare WaySign = union {
 DoorSign("gate_sign_laboratories.svg", 1.12)
 #for (S,-1,1,2) cylinder { <S*.46,.2,-.015>, <S*.46,HallTop-2.2,-.015>, .007 texture { Zinc } } #end
}
View(<-.8,1.38,-4.6>, <-.05,1.56,6>, 64) Neglect(.8, 1.2)
LightPool(<0,1.3,8.6>, 5.2, <1.2,1.12,.98>, <.40,.52,.62>)
GateHall() AtTheGate() VisitorsLeft()
#ifndef (Forbids) #declare Forbids = 0; #end // the plate on the gate bears its words
#if (Forbids) object { Decal("gate_no_entry_afar.svg", .66, .2145) no_reflection translate <0,1.631,10.067> } #end
object { WaySign translate <1.62,2.21,4.9> } object { Swallows } object { Waiting }
HallTube() LobbyTube() LabTubes() LampHaze("lobby", <0,HallTop-.08,8.1>, .85, .8, White*.22) LampHaze("hall", <0,HallTop-.08,-1.6>, .85, .6, White*.10)
object { Block(<-2.3,0,-3.5>, <-1.42,HallTop,-3.3>, .02) Hazard(.18) } // the way in from the cavern
HotspotArea("scene169to170", <-2.2,0,5>, <2.2,3.2,5.1>)
Hotspot("scene169Wheelchair", object { WheelChair rotate y*128 translate <-1.66,0,2.3> })
Hotspot("scene169Stretcher", object { Stretcher transform StretcherAt })
HotspotArea("scene169Board", <-2.2,1.30,-1.03>, <-2.17,2.24,.73>)
