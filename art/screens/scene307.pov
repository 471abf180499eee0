/* bake
scene307_closed
scene307_live         on scene307_closed  SafeLive=1
scene307_open         SafeOpen=1
scene307_key          on scene307_open  SafeKey=1
scene307_handle_sheet on scene307_closed  sprite 8 340x360 SafeGrip=0..1
*/
// Screen 307: the safe. A red cable goes into it; its lock wants current.
#include "watch_room.inc"
#include "generator_near.inc"
View(<.14,1.28,2.86>, <-.13,1.06,4.1>, 54)
WatchFront() object { GenFinery transform GenAt } object { SafeFinery transform SafeAt }
#declare TorchDust = 0; #declare TorchBeam = 34;
TorchLight(<-.17,1.03,4.1>, 1.45)
ColdGleam(<1.3,1.8,3.9>, <.1,1.1,4.4>, 1.5, 50)
Neglect(.7, .5) LightPool(<-.2,1.05,4.05>, .55, <1.2,1.05,.85>, <.65,.75,.95>)
Hotspot("scene307Safe", object { Block(0, <.66,.66,.01>, .01) transform SafeAt })
WriteBox("scene307Drawing", .075, .40, .195, .70)
WriteBox("scene307Orders", .825, .47, .925, .66)
HotspotGrown("scene307Key", object { SafeKeyThing transform SafeAt }, .02)
#declare SafeGripPlace = SafeGripAt-z*.04;
HotspotGrown("scene307_handle_sheet", cylinder { SafeGripPlace, SafeGripPlace-z*.001, .118 transform SafeAt }, .018)
HotspotGrown("scene307Keepsakes", box { <.08,.05,.13>, <.57,.105,.34> transform SafeAt }, .005)
