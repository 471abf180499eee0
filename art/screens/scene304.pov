/* bake
scene304
scene304_safe_live  on scene304  SafeLive=1
scene304_safe_open  on scene304  SafeOpen=1
scene304_uncovered  on scene304  CrateBare=1
scene304_battery    on scene304  Battery306=1
scene304_key        on scene304_safe_open  SafeKey=1
scene304_circuitboard_nopower     on scene304  BoardIn=1
scene304_circuitboard_incomplete  on scene304  BoardIn=2
scene304_circuitboard_complete    on scene304  BoardIn=3
scene304_sign_*     on scene304  WatchNamed=1
*/
// Screen 304: the watch room as one enters it. Ahead the generator and the safe (305), on the right the back room (308).
#include "watch_room.inc"
View(<.22,1.50,.10>, <-.05,1.02,4.6>, 66)
WatchFront() WatchGear() WatchBack() object { StoolMug }
LightPool(Placed(<-.49,0,.30>, CrateAt), .75, <.48,.52,.45>, <1,1,1>) // the sheet lies in the back room's dusk
#declare TorchBeam = 38;
TorchLight(<-.50,1.15,4.2>, 1.7)
HotspotArea("scene304to305", <-2.12,.3,4.2>, <.25,1.9,4.21>)
Hotspot("scene304Cycle", box { <-.05,0,-1>, <.05,.82,.33> transform CycleAt })
Hotspot("scene304Coats", object { Pegs })
HotspotArea("scene304to308", WatchWay*<1,0,1>+z*.2, WatchWayTo*<1,1,0>+z*4.61)
