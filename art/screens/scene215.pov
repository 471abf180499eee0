/* bake
folder scenes/scene215_assets
scene215
scene215_dial_sheet  on scene215  sprite 30 150x240  Shows=0..9.6667
*/
// Screen 215: the lock of the tool cabinet.
#include "gate_hall_near.inc"
#ifndef (Shows) #declare Shows = 0; #end // the first wheel
View(<0,0,-7>, <0,0,0>, 8) // from afar, so that all wheels look alike
Neglect(.4, .3)
// The cabinet's door: its bead, the foot of the handle, the vent, and the note that is stuck to it
box { <-1,-1,0>, <1,1,.01> texture { CabinetCream } } object { EdgeWear(1.06, .7, 2) translate -z*.0002 }
cylinder { <.478,-1,0>, <.478,1,0>, .011 texture { CabinetCream } }
union { Tubing(array[4] {<.36,.245,0>,<.36,.265,-.06>,<.36,.4,-.07>,<.36,.6,-.07>}, .014) cylinder { <.36,.245,-.006>, <.36,.245,0>, .028 } texture { Chrome } }
#for (I,0,1)
 union {
  box { <-.34,-.012,-.002>, <.08,0,0> texture { Dark } }
  object { Block(<-.36,0,-.02>, <.10,.019,0>, .006) texture { CabinetCream } } translate y*(-.25-I*.045)
 }
#end
object { Engraving(16, .12, .095) translate <.26,-.255,0> } object { PinnedPaper(.2, .27, 0) rotate z*7 translate <-.33,.19,-.003> }
// The painter's pencil on its string, and what thumbs did to the lock
object { Pencil(<.42,.06,.03>) scale 1.5 rotate -z*86 translate <-.452,.1,-.012> } cylinder { <-.446,.11,-.012>, <-.43,.4,-.005>, .0014 Matt(<.3,.24,.15>) }
object { EdgeWear(.81, .32, 0) translate -z*.05 clipped_by { box { <-.26,-.112,-1>, <.365,.112,1> inverse } } }
object { Scores(<-.25,-.15,-.0505>, <.36,-.115,-.0505>, 40, .03, 2) }
object { ToolLockCase translate -z*.002 }
#for (I,0,3)
 object { ToolWheel(Shows*(I=0)) translate ToolWheelAt(I) }
 Hotspot(concat("button_",str(I+1,0,0)), box { -<WheelW,WheelH,0>/2, <WheelW,WheelH,.01>/2 translate ToolWheelAt(I) })
#end
Hotspot("scene215_dial_sheet", box { -<WheelW,WheelH,0>/2, <WheelW,WheelH,.01>/2 translate ToolWheelAt(0) })
light_source { <-1.3,2.2,-3>, rgb <1,.80,.54>*1.7 spotlight point_at <.04,.03,0> radius 3 falloff 9 Wide(x*.7, y*.7, 4, 4) }
light_source { <2,-1,-2>, rgb <.14,.22,.3> shadowless }
