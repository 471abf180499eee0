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
// two of the players': each hangs from its hook by a loop
union {
 object { Block(<-.25,-.05,0>, <.62,.04,.02>, .004) Varnished(<.16,.085,.04>) }
 #for (I,0,1)
  union {
   object { Tubing(array[5] {<0,0,.005>,<0,-.012,-.035>,<0,-.022,-.070>,<0,-.008,-.092>,<0,.016,-.096>}, .0065) texture { CastIron } }
   object { Tubing(array[5] {<-.020,-.112,-.060>,<-.014,-.060,-.074>,<0,-.014,-.078>,<.014,-.060,-.074>,<.020,-.112,-.060>}, .0045) Cloth(<.30,.27,.17>) }
   translate x*I*.44
  }
 #end
 object { HungCoat(1.13, 1) CoatStuff(Army*1.7) translate <0,-.035,-.022> }
 object { HungCoat(.92, 0) CoatStuff(<.155,.115,.070>) rotate z*3 translate <.44,-.035,-.022> }
 rotate y*90 translate <3.875,1.66,6.2>
}
#declare TorchDust = 0;
TorchLight(<2.22,.70,6.5>, 1.25) NightFill(<.9,1.7,3.3>, 4, .8) // the coats in the front room
Neglect(.4, .8) LightPool(Placed(CandleAt+y*.1, CardTableAt), .95, <1.22,1.10,.92>, <.78,.86,1.0>) AirGlow(LitStubAt+y*.04, .09, <.5,.24,.06>)
Hotspot("scene311to312", object { CardTable transform CardTableAt })
Hotspot("scene311to313", object { CrateThing transform CrateAt })
HotspotShape("scene311Doorway", array[4] { <1.62,0,4.8>, <1.62,2.02,4.8>, <.62,2.02,4.8>, <.62,0,4.8> })
