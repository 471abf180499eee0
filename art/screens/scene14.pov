/* bake
scene14
scene14_lidopen     on scene14  LidOpen=1
scene14_dooropen    on scene14  LidOpen=1 Raised=1
scene14_secondopen  on scene14_dooropen  Secured=0
scene14_truckopen   on scene14  TruckOpen=1
scene14_rim         on scene14  Rim=1 Screws=1
scene14_entrance_*  on scene14  Named=3
*/
// Screen 14: before the entrance. Left the store room (15), ahead the sliding door (18).
#include "platform.inc"
View(<-4.6,1.62,-.6>, <-4.95,1.72,7.5>, 76)
Platform()
WaitingPlace()
PlatformLamps()
HotspotArea("scene14to15", <StoreX-.1,0,7.45>, <StoreX+1.25,2.27,7.5>)
Hotspot("scene14to18", object { GateFrame translate GateAt })
HotspotGrown("scene14Controller", object { Controller translate ControllerAt }, .01)
