/* bake
scene276
scene276_rebar_open  on scene276  BarsUp=1 RibJack=1
scene276_sign_*      on scene276  WingNamed=1
*/
// Screen 276: two ways, one past the pipes (278), one hanging full of bars (277). What that one led to lies in the rubble before it.
#declare SignNear = 1;
#include "dark_section.inc"
#include "dark_section_hall.inc"
// The sign hangs further left here, clear of the frame that one looks past
#declare WasteSignAt = transform { scale <1.17,1.17,1> rotate <-11,0,-2> translate <-1.95,2.22,16.79> }
View(<.1,1.5,4.9>, <.32,1.12,9.4>, 68)
// The stone under the beam turns a break to the torch, no smooth cast face
#declare JackStone = difference {
 object { JackStone }
 box { <-.5,-.2,-.2505>, <.5,.4,-.246> texture { WetBreak } rotate y*7 translate x*.11 }
}
#include "plain_beam_afar.inc"
DarkSection() object { SoldiersGate }
object { CableBox translate <2.59,2.62,9.4> } // where the hanging cable ends
#declare TorchBeam = 38;
TorchLight(<.35,1.0,9.2>, 2.3)
NightFill(<-.4,3.4,7.2>, 1.6, 2) NightFill(<-1,1.9,12.6>, 2.6, 1.8)
DoorGlow() SoldiersGlow()
AirBeam(<1.7,4.6,7.6>, <1.2,0,8.6>, 12, <.10,.24,.42>*2.4)
Neglect(.7, 1) LightPool(<.9,1.0,9.2>, 2.2, <1.55,1.32,1.05>, <.85,1.0,1.2>)
HotspotArea("scene276to278", <-2.0,.05,9.4>, <-.1,2.35,9.5>)
HotspotArea("scene276to277", <.78,.60,9.4>, <2.66,2.55,9.5>)
HotspotGrown("scene276Sign", MilitarySignThing, .01)
