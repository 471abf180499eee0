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
#include "platform_near.inc"
View(<-4.6,1.62,-.6>, <-4.95,1.72,7.5>, 76)
Platform()
WaitingPlace()
PlatformLamps()
WaitingLife() object { TrainLight }
Neglect(.7, 1) Haze(<.020,.034,.042>, 60) AirGlow(GateAt+GateLamp-z*.1, .5, Beacon*.15) AirGlow(GateAt+<-.2,4.4,-1.9>, 1.1, Warm*.10)
LightPool(GateAt+<0,1.6,0>, 3.2, <1.32,1.22,1.05>, <1.04,1.08,1.18>)
HotspotArea("scene14to15", <StoreX-.1,0,7.45>, <StoreX+1.25,2.27,7.5>)
Hotspot("scene14to18", object { GateFrame translate GateAt })
HotspotGrown("scene14Controller", object { Controller translate ControllerAt }, .01)
Hotspot("scene14Umbrella", object { Umbrella rotate <118,0,0> rotate y*40 translate <-1.85,.30,5.0> })
HotspotArea("scene14Posters", <-11.49,1.58,7.46>, <-9.34,2.77,7.48>)
HotspotGrown("scene14Notices", object { NoticeBoard(.74, .62, 7, 5) translate <-7.48,1.62,7.49> }, .003)
