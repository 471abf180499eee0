/* bake
folder scenes/scene215_assets
scene215
scene215_dial_sheet  on scene215  sprite 30 150x240  Shows=0..9.6667
*/
// Screen 215: the lock of the tool cabinet.
#include "kit.inc"
#include "tool_lock.inc"
#ifndef (Shows) #declare Shows = 0; #end // the first wheel
View(<0,0,-7>, <0,0,0>, 8) // from afar, so that all wheels look alike
RoomBehind(<.06,.16,.155>, <.8,.96,1>, 4)
BackPlate(.92, .64, <.50,.53,.48>, 5)
object { ToolLockCase translate -z*.002 }
#for (I,0,3) object { ToolWheel(Shows*(I=0)) translate ToolWheelAt(I) } Hotspot(concat("button_",str(I+1,0,0)), box { -<WheelW,WheelH,0>/2, <WheelW,WheelH,.01>/2 translate ToolWheelAt(I) }) #end
Hotspot("scene215_dial_sheet", box { -<WheelW,WheelH,0>/2, <WheelW,WheelH,.01>/2 translate ToolWheelAt(0) })
CloseUpLight(<1,.95,.84>, 1.1)
