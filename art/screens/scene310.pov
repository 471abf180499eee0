/* bake
scene310_closed
scene310_open          Drawer310=1
scene310_circuitboard  on scene310_open  DrawerBoard=1
*/
// Screen 310: the tool cabinet's good drawer. Shut, it has a lock below a hood (280); open, it holds a circuit board.
#include "watch_room.inc"
#include "card_table_near.inc"
#declare ToolDrawer = union {
 object { ToolDrawer }
 object { NearHood translate <.55,.115,-.022> }
 object { EdgeWear(1.05, .215, 2) translate <.55,.1125,-.0226> }
 object { Scores(<.06,.02,-.0228>, <1.04,.21,-.0228>, 26, .05, 7) }
 #for (S,-1,1,2) object { RustRun(.016, .07) translate <.55+S*.33-.065,.11,-.0230> } #end
}
View(<.62,1.86,7.18>, <.47,.86,8.32>, 60)
WatchWallBetween() WatchBack()
#declare TorchDust = 0; #declare TorchBeam = 40;
TorchLight(<.46,.78,8.3>, 1.1)
// What hands did to it in so many nights
union {
 #for (I,0,1)
  object { EdgeWear(1.05, .222, I) translate <.55,DrawerY[I]+.1025,-.0226> }
  #for (S,-1,1,2) object { RustRun(.016, .07) translate <.55+S*.33-.065,DrawerY[I]+.10,-.0230> } #end
 #end
 object { EdgeWear(1.05, .138, 3) translate <.55,.93,-.0226> } object { Scores(<.62,.875,-.0228>, <1.0,.985,-.0228>, 18, .05, 2) }
 object { CupRing(.040, <.05,.025,.01>) translate <.46,1.0506,.06> } object { CupRing(.041, <.05,.025,.01>) translate <.52,1.0508,.11> }
 object { CabinetNotes } transform CabinetAt }
// Night after night somebody sat before it, struck match after match, and tried
union { object { BeforeTheCabinet }
 object { AnyChair(Army, 2) translate <1.00,0,7.84> }
 union {
  TinCup(<.50,.48,.40>)
  cylinder { 0, y*.05, .038 Glassy(<.02,.008,.003>) } rotate y*200 translate <1.17,.486,8.08>
 }
 }
Neglect(.30, .6) LightPool(<.47,.76,8.36>, .40, <1.42,1.30,1.14>, <.80,.86,1.0>)
Hotspot("scene310to280", object { ToolCabinet transform CabinetAt })
Hotspot("scene310Background", union { object { ToolDrawer translate <0,.62,0> } box { <.02,.62,-.36>, <1.08,.85,.1> } transform CabinetAt })
HotspotGrown("scene310CircuitBoard", object { DrawerBoardThing translate <0,.62,-.36> transform CabinetAt }, .01)
HotspotGrown("scene310Note", object { Label(24, .15, .21) rotate x*90 rotate y*16 translate <.40,1.0506,.02> transform CabinetAt }, .015)
