/* bake
folder scenes/scene40_assets
scene40
scene40_coloreddial      on scene40  Dial=1
scene40_joystick_sheet   on scene40  sprite 9 320x264  Lean=-4..4
*/
// Close-up 40: what the scanner sees, and the stick that drives the belt.
#include "security_room.inc"
View(<1.10,1.115,.95>, <1.10,1.115,2.4>, 53)
SecurityRoom()
#declare LampColor = <1,.66,.34>; Shine(<.35,1.75,.95>, .62, .6) #declare LampColor = <.16,1,.46>; Shine(<1.10,1.25,1.70>, .22, .35)
#declare LampColor = <1,.4,.15>; Shine(<1.9,1.2,1.1>, .10, .5)
ScreenPlace()
Hotspot("coloreddial", object { DialThing })
Hotspot("scene40_joystick_sheet", box { <-.085,-.004,-.03>, <.085,.135,.03> translate StickAt transform PanelTurn })
