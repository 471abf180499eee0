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
Hotspot("scene310to280", object { ToolCabinet transform CabinetAt })
Hotspot("scene310Background", union { object { ToolDrawer translate <0,.62,0> } box { <.02,.62,-.36>, <1.08,.85,.1> } transform CabinetAt })
HotspotGrown("scene310CircuitBoard", object { DrawerBoardThing translate <0,.62,-.36> transform CabinetAt }, .01)
