/* bake
scene311_covered
scene311_uncovered  on scene311_covered  CrateBare=1
scene311_card       on scene311_covered  Card4=1
*/
// Screen 311: the card table (312), and something covered in the corner (313).
#include "watch_room.inc"
#include "watch_corner.inc"
#include "card_table_near.inc"
View(<.92,1.52,8.12>, <2.30,.76,6.2>, 64)
WatchWallBetween() WatchBack() WatchGear() WatchCorner() object { BesideTheCards transform CardTableAt }
TorchLight(<2.22,.70,6.5>, 1.25) NightFill(<.9,1.7,3.3>, 4, .8) // the coats in the front room
Neglect(.5, .8) LightPool(LitStubAt, .35, <1.6,1.2,.75>, <1,1,1>) AirGlow(LitStubAt+y*.04, .09, <.5,.24,.06>)
Hotspot("scene311to312", object { CardTable transform CardTableAt })
Hotspot("scene311to313", object { CrateThing transform CrateAt })
HotspotShape("scene311Doorway", array[4] { <1.62,0,4.8>, <1.62,2.02,4.8>, <.62,2.02,4.8>, <.62,0,4.8> })
