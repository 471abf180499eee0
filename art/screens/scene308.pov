/* bake
scene308_closed
scene308_open  on scene308_closed  Drawer310=1
scene308_card  on scene308_closed  Card4=1
*/
// Screen 308: the back room. On the left the tool cabinet (310), on the right the card table (311).
#declare TableMug = 0;
#include "watch_room.inc"
#declare Patch = 6; // the pot's chips are on its other side
#include "card_table_near.inc"
// The coffee pot of the near views, in place of a mug; a little aside, so that the candle is seen from here
#declare CardTable = union {
 object { CardTable }
 object { CoffeePot rotate y*118 translate <.155,0,.20> }
}
// Its aerial is pushed in, clear of the washing
#declare FieldRadio = union {
 object { FieldRadio clipped_by { plane { y, 1.58 } } }
 sphere { <.4023,1.58,.3241>, .0075 texture { Chrome } }
}
#declare ToolDrawer = union { object { ToolDrawer } object { NearHood translate <.55,.115,-.022> } }
View(<1.02,1.50,4.88>, <1.75,1.00,8.4>, 68)
// The tin's spoons are too thin for a clean shadow: these, nearer to the wall in the same light, cast it
#declare SpoonShades = union {
 #for (I,0,5)
  union {
   cone { 0, .006, y*.17, .006 }
   sphere { 0, .021 scale <1,1.5,.6> translate y*.185 } rotate x*(14+4*I) rotate y*I*61 translate y*.02
  }
 #end
 cylinder { y*.20, y*1.1, .006 }
 pigment { rgb 0 } no_image no_reflection no_radiosity translate SpoonsAt
 #local Hand = EyeAt+EyeX*TorchSide-EyeY*.16+EyeZ*.05; translate -Hand scale 1.3 translate Hand
}
WatchWallBetween() WatchBack() object { SpoonShades }
object { LeftByThePlayers transform CardTableAt } object { CabinetNotes transform CabinetAt } object { BeforeTheCabinet }
object { StoolMug }
#declare TorchBeam = 38; #declare TorchDust = 0;
TorchLight(<1.05,1.0,8.0>, 1.5)
// What the candle does: a warm pool on the felt, a warm edge on the pot
disc {
 <0,.0012,0>, y, .21
 pigment { spherical scale .21 color_map { [0 rgbt <1,.55,.16,1>] [.35 rgbt <1,.55,.16,.90>] [1 rgbt <1,.55,.16,.50>] } }
 finish { diffuse 0 emission (strcmp(Alone,"")=0) } translate CandleAt transform CardTableAt
 no_shadow no_radiosity no_reflection #if (Far) no_image #end
}
#if (LampOn)
 light_source {
  Placed(CandleAt+y*.15, CardTableAt)-z*.06, rgb <1,.50,.16>*3 shadowless spotlight point_at Placed(<.155,.09,.20>, CardTableAt) radius 12 falloff 30
  fade_distance .25 fade_power 2
 }
#end
AirGlow(Placed(CandleAt+y*.105, CardTableAt), .10, <.5,.24,.06>)
Hotspot("scene308to310", object { ToolCabinet transform CabinetAt })
HotspotGrown("scene308Spoons", cylinder { SpoonsAt, SpoonsAt+y*.24, .09 }, .015)
Hotspot("scene308to311", union { object { CardTable transform CardTableAt } cylinder { <2.28,0,7.05>, <2.28,.95,7.05>, .72 } })
HotspotGrown("scene308Radio", box { <.04,1.05,.14>, <.44,1.31,.36> transform CabinetAt }, .01)
Hotspot("scene308Cups", prism { linear_spline 0, .09, 4, <.55,1.05>, <1.03,1.05>, <.79,1.49>, <.55,1.05> rotate -x*90 translate z*.26 transform CabinetAt })
HotspotGrown("scene308Cable", object { CoiledCable(.15, 0) translate <1.5,.36,8.74> }, .015)
HotspotArea("scene308Owl", <1.10,1.30,8.99>, <1.96,2.16,9>)
Hotspot("scene308Beds", object { MadeBed translate <3.02,0,7.1> })
