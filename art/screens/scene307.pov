/* bake
scene307_closed
scene307_live         on scene307_closed  SafeLive=1
scene307_open         SafeOpen=1
scene307_key          on scene307_open  SafeKey=1
scene307_handle_sheet on scene307_closed  sprite 8 260x260 SafeGrip=0..1
*/
// Screen 307: the safe. A red cable goes into it; its lock wants current.
#include "watch_room.inc"
View(<-.06,1.20,3.05>, <-.13,1.02,4.1>, 60)
WatchFront()
#declare TorchDust = 0; #declare TorchBeam = 44;
TorchLight(<-.15,1.0,4.1>, 1.25)
Hotspot("scene307Safe", object { Block(0, <.66,.66,.01>, .01) transform SafeAt })
HotspotGrown("scene307Key", object { SafeKeyThing transform SafeAt }, .02)
#declare SafeGripPlace = SafeGripAt-z*.04;
HotspotGrown("scene307_handle_sheet", cylinder { SafeGripPlace, SafeGripPlace-z*.001, .118 transform SafeAt }, .004)
HotspotGrown("scene307Keepsakes", box { <.08,.05,.13>, <.57,.105,.34> transform SafeAt }, .005)
