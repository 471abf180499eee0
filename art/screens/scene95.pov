/* bake
folder scenes/scene95_assets
scene95
scene95_dial1_sheet  on scene95  sprite 4 120x120 Shown=1..4
scene95_dial2_sheet  on scene95  sprite 4 120x120 Shown=1..4
scene95_dial3_sheet  on scene95  sprite 4 120x120 Shown=1..4
scene95_dial4_sheet  on scene95  sprite 4 120x120 Shown=1..4
scene95_dial5_sheet  on scene95  sprite 4 120x120 Shown=1..4
scene95_dial6_sheet  on scene95  sprite 4 120x120 Shown=1..4
scene95_up           on scene95  sprite 1 100x70 Held=1..1
scene95_down         on scene95  sprite 1 100x70 Held=2..2
*/
// Screen 95: the safe's six dials. Each shows one of four shapes; a button above and one below turn it.
#include "kit.inc"
#include "safe_door.inc"
#ifndef (Shown) #declare Shown = 0; #end
#ifndef (Held)  #declare Held = 0;  #end // 1 a button above, 2 one below: painted once, on the first dial
View(<0,-.02,-1>, <0,-.02,0>, 42)
object { SafeFrame } object { SafeDoor } box { <-1,-1,.1>, <1,1,.2> texture { Dark } }
#for (N,1,6)
 SafeDial(N, int(Shown+.5)) SafeButton(N, 1, (N=1 & Held=1)) SafeButton(N, -1, (N=1 & Held=2))
 Hotspot(concat("scene95_dial",str(N,0,0),"_sheet"), box { <DialX(N)-.045,-.045,-.02>, <DialX(N)+.045,.045,0> })
 Hotspot(concat("button_",str(N,0,0)), box { <DialX(N)-.045,.072,-.02>, <DialX(N)+.045,.14,0> })
 Hotspot(concat("button_",str(N+6,0,0)), box { <DialX(N)-.045,-.14,-.02>, <DialX(N)+.045,-.072,0> })
#end
Hotspot("scene95Handle", box { <-.10,-.245,-.06>, <.10,-.155,-.04> })
Hotspot("scene95_up", box { <DialX(1)-.035,.08,-.02>, <DialX(1)+.035,.13,0> })
Hotspot("scene95_down", box { <DialX(1)-.035,-.13,-.02>, <DialX(1)+.035,-.08,0> })
light_source { <-.25,.05,-.7>, rgb <1.1,.85,.55>*.34*LampOn spotlight point_at <.03,-.225,0> radius 3 falloff 14 shadowless } // so that green shows in the handle's shadow
CloseUpLight(<1.1,.85,.55>, .9)
