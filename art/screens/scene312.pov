/* bake
scene312
scene312_uncovered  on scene312  CrateBare=1
scene312_card  on scene312  Card4=1
*/
// Screen 312: three players and their stakes; the fourth place is free (309).
#include "watch_room.inc"
#include "card_table_near.inc"
#declare SpoonsAt = SpoonsAt+y*.6; // its bead would hang into the picture
View(<1.80,1.34,7.42>, <2.36,.74,6.98>, 56)
WatchWallBetween() WatchBack() WatchCorner()
object { BesideTheCards transform CardTableAt }
LightPool(Placed(CandleAt+y*.1, CardTableAt), .42, <1.25,1.06,.82>, <.72,.80,.95>) AirGlow(Placed(CandleAt+y*.1, CardTableAt), .07, <.5,.25,.07>)
#declare TorchDust = 0;
TorchLight(<2.26,.74,7.06>, .55)
Hotspot("scene312to309", object { CardTable transform CardTableAt })
