/* bake
scene305
scene305_battery       on scene305  Battery306=1
scene305_circuitboard_nopower     on scene305  BoardIn=1
scene305_circuitboard_incomplete  on scene305  BoardIn=2
scene305_circuitboard_complete    on scene305  BoardIn=3
scene305_safe_live     on scene305  SafeLive=1
scene305_safe_open     on scene305  SafeOpen=1
scene305_key           on scene305_safe_open  SafeKey=1
*/
// Screen 305: the generator with its slot and its mount (306), and the safe that is wired to it (307).
#include "watch_room.inc"
#include "generator_near.inc"
View(<-.78,1.48,2.52>, <-.90,1.20,4.5>, 74)
WatchFront() object { GenFinery transform GenAt } object { SafeFinery transform SafeAt }
Neglect(.8, .5) LightPool(<-1.35,1.12,4.18>, .75, <1.25,1.08,.84>, <.66,.76,.95>)
#declare TorchBeam = 44; #declare TorchDust = 0;
TorchLight(<-.90,1.15,4.2>, 1.35)
#if (LampOn) light_source { <-.2,2.6,3.6>, rgb AirBlue*.9 shadowless spotlight point_at <-.17,1.32,4.3> radius 12 falloff 28 } #end // the safe's top is not black
Hotspot("scene305to306", object { GenCase transform GenAt })
Hotspot("scene305to307", union { object { SafeBody } object { SafeDoor } transform SafeAt })
