/* bake
folder scenes/scene215_assets
scene215             Blank=1
scene215_dial_sheet  on scene215  sprite 30 150x240  Blank=0 Shows=0..9.6667
*/
// Screen 215: the lock of the tool cabinet.
#include "gate_hall_near.inc"
#ifndef (Shows) #declare Shows = 0; #end // the first wheel
#ifndef (Blank) #declare Blank = 0; #end // its digits are left to the game, whose frames are a hair smaller than their windows
View(<0,0,-7>, <0,0,0>, 8) // from afar, so that all wheels look alike
Neglect(.25, .3)
// Faces of old yellow paint, rubbed bare along their edges. They mirror nothing
#declare WheelCorner = WheelR/cos(pi/10);
#declare WheelDigits = union { #if (!Blank) object { WheelDigits } #end
 prism {
  linear_spline -WheelW/2+.0038, WheelW/2-.0038, 11 #for (I,0,10) , (WheelCorner+.0004)*<cos(I*pi/5),sin(I*pi/5)> #end rotate z*90
  pigment { bozo turbulence .5 scale <.03,.01,.01> color_map { [.2 rgb <.34,.210,.047>] [.8 rgb <.355,.221,.051>] } } finish { diffuse .8 specular .12 roughness .05 }
 }
 #for (I,0,9) cylinder { <-WheelW/2+.004,0,-WheelCorner>, <WheelW/2-.004,0,-WheelCorner>, .0011 rotate x*(18+36*I) pigment { granite scale .02 color_map { [.3 rgb <.30,.17,.04>] [.7 rgb <.66,.50,.22>] } } } #end }
// The cabinet's door: its bead, the foot of the handle and the vent
box { <-1,-1,0>, <1,1,.01> texture { CabinetCream } } object { Scores(<-.1,.18,-.0002>, <.34,.29,-.0002>, 26, .03, 5) }
#if (Far) // else dirt would gather all over the door, it is so near to the lock's case
 #for (S,-1,1,2) box { <-1,S*.584-.417,-.036>, <1,S*.584+.417,0> } box { <S*.707-.295,-1,-.036>, <S*.707+.295,1,0> } #end
#end
cylinder { <.478,-1,0>, <.478,1,0>, .011 texture { CabinetCream } }
union { Tubing(array[4] {<.42,.265,0>,<.42,.285,-.06>,<.42,.4,-.07>,<.42,.6,-.07>}, .014) cylinder { <.42,.265,-.006>, <.42,.265,0>, .028 } texture { Chrome } }
#for (I,0,1)
 union {
  box { <-.355,-.012,-.002>, <.095,0,0> texture { Dark } }
  object { Block(<-.36,0,-.02>, <.10,.019,0>, .006) texture { CabinetCream } } translate y*(-.25-I*.045)
 }
#end
object { ToolLockWear }
object { ToolLockCase translate -z*.002 }
#for (I,0,3)
 object { ToolWheel(Shows*(I=0)) translate ToolWheelAt(I) }
 Hotspot(concat("button_",str(I+1,0,0)), box { -<WheelW,WheelH,0>/2, <WheelW,WheelH,.01>/2 translate ToolWheelAt(I) })
#end
Hotspot("scene215_dial_sheet", box { -<WheelW,WheelH,0>/2, <WheelW,WheelH,.01>/2 translate ToolWheelAt(0) })
#if (LampOn) light_source { <-1.3,2.2,-3>, rgb <1,.80,.54>*1.7 spotlight point_at <.04,.03,0> radius 3 falloff 9 Wide(x*.7, y*.7, 4, 4) } #end
#if (LampOn) light_source { <2,-1,-2>, rgb <.14,.22,.3> shadowless } #end
