/* bake
scene63_closed
scene63_open    SafeOpen=1
scene63_keycard on scene63_open Card=1
*/
// Screen 63: the safe in the wall.
#include "walled_hall.inc"
View(<.62,1.20,7.33>, <2,1.11,7.35>, 58)
Neglect(.45, .35) LightPool(<1.98,1.14,7.35>, .62, <1.08,1.03,.95>, <.56,.62,.76>)
LockerRoom() MasonsLeavings() FromSupper()
#declare LampColor = <1,.78,.5>; Shine(<1.0,1.85,7.85>, 1.5, 1.1)
#declare LampColor = Cold; Shine(<.6,.9,6.7>, .22, 1.2)
Hotspot("scene63Background", box { <1.9,.86,7.04>, <2.0,1.38,7.66> })
Hotspot("scene63to95", box { <1.9,.86,7.04>, <2.0,1.38,7.66> })
HotspotGrown("scene63Keycard", object { Item_keycard scale 1.15 rotate x*72 rotate y*12 translate <.02,-.232,.10> transform SafeAt }, .01)
// The dials look as the player left them: the game lays them here from near (95).
#for (N,1,6) Hotspot(concat("dial",str(N,0,0)), box { <DialX(N)-.045,-.045,-.016>, <DialX(N)+.045,.045,-.015> transform SafeDoorAt transform SafeAt }) #end
