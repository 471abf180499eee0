/* bake
scene311_covered
scene311_uncovered  on scene311_covered  CrateBare=1
scene311_card       on scene311_covered  Card4=1
*/
// Screen 311: the card table (312), and something covered in the corner (313).
#include "watch_room.inc"
#include "card_table_near.inc"
#include "watch_room_near.inc"
View(<.92,1.52,8.12>, <2.30,.76,6.2>, 64)
#declare SpoonsAt = SpoonsAt+y*.6; // out of the way: cut off by the picture's edge the pot would seem to float
WatchWallBetween() WatchBack() WatchGear() WatchCorner() #if (CrateBare) object { CrateFinery transform CrateAt } #end
 object { BesideTheCards transform CardTableAt }
// two of the players'
union {
 object { Block(<-.25,-.05,0>, <.74,.04,.02>, .004) Varnished(<.16,.085,.04>) }
 object { WatchCoat(1.13, Army*1.7) } object { WatchCoat(.95, <.155,.115,.070>) rotate z*2 translate x*.58 }
 rotate y*90 translate <3.875,1.66,6.2>
}
union { // a trodden strip of the floor shows between table and bed
 #for (I,0,8) box { <-8.2,0,2.70+I*.085>, <-6.3,.0025,2.782+I*.085> } #end
 Varnished(<.085,.048,.026>) rotate y*90
}
#declare TorchDust = 0;
TorchLight(<2.22,.70,6.5>, 1.25) ThroughOpening()
Neglect(.4, .8) LightPool(Placed(CandleAt+y*.1, CardTableAt), .95, <1.22,1.10,.92>, <.78,.86,1.0>) AirGlow(LitStubAt+y*.04, .09, <.5,.24,.06>)
Hotspot("scene311to312", object { CardTable transform CardTableAt })
Hotspot("scene311to313", object { CrateThing transform CrateAt })
HotspotShape("scene311Doorway", array[4] { <1.62,0,4.8>, <1.62,2.02,4.8>, <.62,2.02,4.8>, <.62,0,4.8> })
