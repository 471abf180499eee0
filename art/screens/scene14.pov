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
#include "entrance_dusk.inc"
View(<-4.6,1.62,-.6>, <-4.95,1.72,7.5>, 76)
Platform() RepairPlace()
WaitingPlace()
WaitingLife() object { TrainLight }
NearThings()
EntranceLamps() WorkLamp(TruckAt)
Neglect(.7, 1) Haze(<.016,.030,.042>, 60) Focus(2.9, 60)
AirGlow(GateAt+GateLamp-z*.1, .5, Beacon*.15) TubeGlow(DoorLampAt, x*.8, .5, Warm*.25)
AirGlow(<StoreX+.5,1.5,9>, .9, <1,.5,.18>*.10) AirBeam(DoorLampAt, GateAt+<0,0,-1>, 38, Warm*.10)
LightPool(GateAt+<0,1.1,-.5>, 2.8, <1.25,1.12,.92>, <.76,.87,1.06>)
HotspotArea("scene14to15", <StoreX-.1,0,7.45>, <StoreX+1.25,2.27,7.5>)
Hotspot("scene14to18", object { GateFrame translate GateAt })
HotspotGrown("scene14Controller", object { Controller translate ControllerAt }, .01)
Hotspot("scene14Umbrella", object { Umbrella rotate <118,0,0> rotate y*40 translate <-1.85,.30,5.0> })
HotspotArea("scene14Posters", <-11.49,1.58,7.46>, <-9.34,2.77,7.48>)
HotspotGrown("scene14Notices", object { NoticeBoard(.74, .62, 7, 5) translate <-7.48,1.62,7.49> }, .003)
