/* bake
scene63_closed
scene63_open    SafeOpen=1
scene63_keycard on scene63_open Card=1
*/
// Screen 63: the safe in the wall.
#include "lockers.inc"
View(<.75,1.32,7.28>, <2,1.1,7.36>, 56)
LockerRoom()
#declare LampColor = <1,.78,.5>; Shine(<.9,2.0,6.9>, .8, 1.2) #declare LampColor = Warm;
Hotspot("scene63Background", box { <1.9,.86,7.04>, <2.0,1.38,7.66> })
Hotspot("scene63to95", box { <1.9,.86,7.04>, <2.0,1.38,7.66> })
HotspotGrown("scene63Keycard", object { Item_keycard scale 1.15 rotate x*72 rotate y*12 translate <.02,-.232,.10> transform SafeAt }, .01)
// The dials look as the player left them: the game lays them here from near (95).
#for (N,1,6) Hotspot(concat("dial",str(N,0,0)), box { <-.305+.07+(N-1)*.094-.036,-.036,-.1013>, <-.305+.07+(N-1)*.094+.036,.036,-.1013> transform SafeAt }) #end
