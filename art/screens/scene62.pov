/* bake
scene62
scene62_wall_smashed  on scene62  Smashed=1
scene62_wallsafe_open on scene62  SafeOpen=1
scene62_light1        on scene62  lamp bulb
*/
// Screen 62: the hall that somebody walled up. Left the weaker wall (82), right the safe (63).
#include "walled_hall.inc"
View(<1.02,1.5,3.5>, <.92,.98,8.9>, 76)
Neglect(.5, 1) LightPool(<1,1.1,7.2>, 1.7, <1.30,1.17,.96>, <.50,.56,.70>) AirGlow(<.95,2.12,7>, .5, Warm*.22)
LockerRoom() MasonsLeavings() FromSupper() HallLamps()
#if (LampOn) light_source { <.9,1.7,4.2>, rgb <1,.82,.52>*.34 shadowless fade_distance 1.2 fade_power 2 } #end // from the lockers
Hotspot("scene62Blockade", box { <0,0,8.85>, <2,2.6,8.9> })
Hotspot("scene62to82", box { <-.03,0,5.65>, <.02,2.2,6.85> })
Hotspot("scene62to63", box { <1.9,.8,6.98>, <2.0,1.45,7.72> })
