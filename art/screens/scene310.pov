/* bake
scene310_closed
scene310_open          Drawer310=1
scene310_circuitboard  on scene310_open  DrawerBoard=1
*/
// Screen 310: the tool cabinet's good drawer. Shut, it has a lock below a hood (280); open, it holds a circuit board.
#include "watch_room.inc"
View(<.62,1.86,7.18>, <.47,.86,8.32>, 60)
WatchWallBetween() WatchBack()
#declare TorchDust = 0; #declare TorchBeam = 40;
TorchLight(<.46,.78,8.3>, 1.1)
// What hands did to it in so many nights
union {
 #for (I,0,1) object { EdgeWear(1.05, .222, I) translate <.55,DrawerY[I]+.1025,-.0226> } #for (S,-1,1,2) object { RustRun(.016, .07) translate <.55+S*.33-.065,DrawerY[I]+.10,-.0230> } #end #end
 object { EdgeWear(1.05, .138, 3) translate <.55,.93,-.0226> } object { Scores(<.62,.875,-.0228>, <1.0,.985,-.0228>, 18, .05, 2) }
 object { Sticker(27, .036) translate <.86,.932,-.0232> } object { Sticker(3, .030) rotate z*14 translate <.95,.925,-.0234> }
 object { CupRing(.040, <.05,.025,.01>) translate <.46,1.0506,.06> } object { CupRing(.041, <.05,.025,.01>) translate <.52,1.0508,.11> }
 object { Label(24, .15, .21) rotate x*90 rotate y*16 translate <.40,1.0506,.02> } union { WireSpectacles() rotate y*-30 translate <.50,1.052,.10> } object { Pencil(<.42,.05,.03>) rotate y*24 translate <.36,1.052,.01> }
 transform CabinetAt }
Neglect(.55, .6) LightPool(<.45,.74,8.4>, .62, <1.12,1.06,1.0>, <.80,.84,.95>)
Hotspot("scene310to280", object { ToolCabinet transform CabinetAt })
Hotspot("scene310Background", union { object { ToolDrawer translate <0,.62,0> } box { <.02,.62,-.36>, <1.08,.85,.1> } transform CabinetAt })
HotspotGrown("scene310CircuitBoard", object { DrawerBoardThing translate <0,.62,-.36> transform CabinetAt }, .01)
