/* bake
scene306
scene306_battery                on scene306  Battery306=1
scene306_circuitboard_nopower     on scene306  BoardIn=1
scene306_circuitboard_incomplete  on scene306  BoardIn=2
scene306_circuitboard_complete    on scene306  BoardIn=3
*/
// Screen 306: the generator's front. On the left an empty slot (290), on the right a mount with two loose clamps.
#include "watch_room.inc"
#include "generator_near.inc"
View(<-1.72,1.38,2.80>, <-1.46,1.25,4.2>, 59)
#if (Far) // no dirt runs down from the dials' needles, behind glass, nor from the dials themselves
 #for (I,0,2) cone { -z*.007, .085-.02*(I>0), z*.032, .107-.02*(I>0) translate <.42+I*.27+.04*(I>0),1.60,-.032+.008*(I>0)> transform GenAt } #end
#end
WatchFront() object { GenFinery transform GenAt } object { SafeFinery transform SafeAt }
#declare TorchDust = 0; #declare TorchBeam = 36; #declare TorchSide = -.25;
TorchLight(<-1.42,1.15,4.2>, 1.0)
ColdGleam(<.1,1.7,3.4>, <-.8,1.2,4.3>, 1.2, 50)
Neglect(.8, .5) LightPool(<-1.45,1.17,4.18>, .55, <1.3,1.08,.8>, <.55,.68,.95>)
Hotspot("scene306to290", box { SlotAt-<.25,.205,.016>, SlotAt+<.25,.205,0> transform GenAt })
Hotspot("scene306BatterySlot", box { MountAt-<.235,.23,.06>, MountAt+<.235,.22,0> transform GenAt })
