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
#include "safe_shapes.inc"
#ifndef (Shown) #declare Shown = 0; #end
#ifndef (Held)  #declare Held = 0;  #end // 1 a button above, 2 one below: painted once, on the first dial
View(<0,-.02,-1>, <0,-.02,0>, 42)
RoomBehind(<.16,.15,.09>, <1,.72,.36>, 5)
BackPlate(.70, .38, <.075,.095,.10>, 4)
object { Recess(.63, .108, .014, <.06,.075,.08>) }
#macro DialX(N) ((N-3.5)*.104) #end
#macro Press(N, Up) // a triangle to push
 object { Block(<-.030,-.020,-.014+.009*(N=1 & ((Held=1 & Up=1) | (Held=2 & Up=-1)))>, <.030,.020,.01>, .005) Bakelite(<.05,.045,.04>) translate <DialX(N),Up*.105,0> }
 prism { linear_spline 0, .002, 4, <-.013,-.008>, <.013,-.008>, <0,.011>, <-.013,-.008> rotate -x*90 scale <1,Up,1> pigment { rgb <.7,.6,.35> } translate <DialX(N),Up*.105,-.0145+.009*(N=1 & ((Held=1 & Up=1) | (Held=2 & Up=-1)))> }
#end
#for (N,1,6)
 union { object { Drum(.043, .014, .003) rotate -x*90 texture { Brass } } cylinder { -z*.0145, 0, .037 FinePaint(<.42,.38,.27>) }
  object { SafeShape(int(Shown+.5), .042) texture { pigment { rgb <.05,.045,.04> } finish { specular .3 } } translate -z*.0147 } translate x*DialX(N) }
 Press(N, 1) Press(N, -1)
 Hotspot(concat("scene95_dial",str(N,0,0),"_sheet"), box { <DialX(N)-.045,-.045,-.02>, <DialX(N)+.045,.045,0> })
 Hotspot(concat("button_",str(N,0,0)), box { <DialX(N)-.045,.072,-.02>, <DialX(N)+.045,.14,0> })
 Hotspot(concat("button_",str(N+6,0,0)), box { <DialX(N)-.045,-.14,-.02>, <DialX(N)+.045,-.072,0> })
#end
Hotspot("scene95_up", box { <DialX(1)-.035,.08,-.02>, <DialX(1)+.035,.13,0> })
Hotspot("scene95_down", box { <DialX(1)-.035,-.13,-.02>, <DialX(1)+.035,-.08,0> })
CloseUpLight(<1.1,.85,.55>, 1)
