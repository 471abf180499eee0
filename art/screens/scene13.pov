/* bake
scene13
scene13_lidopen     on scene13  LidOpen=1
scene13_dooropen    on scene13  LidOpen=1 Raised=1
scene13_secondopen  on scene13_dooropen  Secured=0
scene13_truckopen   on scene13  TruckOpen=1
scene13_rim         on scene13  Rim=1 Screws=1
scene13_entrance_*  on scene13  Named=1
scene13_train_*     on scene13  Named=2
scene13_light1      on scene13  lamp near
scene13_light2      on scene13  lamp gate
scene13_light3      on scene13  lamp truck
scene13_light4      on scene13  lamp train
scene13_light5      on scene13  lamp far
scene13_light6      on scene13  lamp beacon
*/
// Screen 13: along the platform. Left the entrance (14), ahead the truck (44), behind the player the fork (8).
#include "platform.inc"
#include "platform_near.inc"
#include "entrance_dusk.inc"
View(<-1.15,1.65,-3.2>, <-.85,1.75,7.5>, 76)
Platform() RepairPlace()
WaitingPlace()
WaitingLife() object { TrainLight } object { Supper scale 1.12 rotate y*-16 translate <-.55,.021,1.9> }
DuskLamps() WorkLamp(TruckAt)
Neglect(.7, 1) Haze(<.016,.030,.042>, 60)
AirGlow(GateAt+GateLamp-z*.1, .5, Beacon*.15) TubeGlow(DoorLampAt, x*.8, .5, Warm*.25)
LightPool(<-.8,-2.5,6.5>, 7, <1.25,1.20,1.10>, <.50,.60,.78>) AirBeam(DoorLampAt, GateAt+<0,0,-1>, 38, Warm*.10)
Hotspot("scene13to14", object { GateFrame translate GateAt })
HotspotGrown("scene13to44", object { TruckBox transform TruckAt }, .015)
HotspotArea("scene13Store", <StoreX-.1,0,7.45>, <StoreX+1.25,2.27,7.5>)
HotspotGrown("scene13Controller", object { Controller translate ControllerAt }, .01)
Hotspot("scene13Picnic", object { SpreadBlanket scale 1.12 rotate y*-16 translate <-.55,.021,1.9> })
HotspotGrown("scene13Bear", object { ToyBear rotate y*150 translate <-.46,.02,.30> scale 1.12 rotate y*-16 translate <-.55,.021,1.9> }, .01)
HotspotShape("scene13Train", array[6] {
 <TrackX-1.32,2.4,17.6>, <TrackX-1.32,2.4,4.6>, <TrackX+1.32,2.4,4.6>, <TrackX+1.32,-.1,4.6>, <TrackX-1.32,-.1,4.6>,
  <TrackX-1.32,-.1,17.6>
})
