/* bake
scene306
scene306_battery                on scene306  Battery306=1
scene306_circuitboard_nopower     on scene306  BoardIn=1
scene306_circuitboard_incomplete  on scene306  BoardIn=2
scene306_circuitboard_complete    on scene306  BoardIn=3
*/
// Screen 306: the generator's front. On the left an empty slot (290), on the right a mount with two loose clamps.
#include "watch_room.inc"
View(<-1.36,1.34,2.98>, <-1.40,1.16,4.2>, 60)
WatchFront()
#declare TorchDust = 0; #declare TorchBeam = 42;
TorchLight(<-1.40,1.12,4.2>, 1.05)
Hotspot("scene306to290", box { SlotAt-<.25,.205,.016>, SlotAt+<.25,.205,0> transform GenAt })
Hotspot("scene306BatterySlot", box { MountAt-<.235,.23,.06>, MountAt+<.235,.22,0> transform GenAt })
