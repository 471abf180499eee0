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

// --- Its lamps: most light falls on the gate, then come the train's windows, then the supper; the rock lies in dusk ---
// The train's windows as they lie on the platform: drawn there in full size, then shrunk towards the lamp that they mask
#declare PanesLamp = <3.7,3.4,4.7>;
#declare Panes = polygon { 25,
 <-6,-5>,<14,-5>,<14,15>,<-6,15>,<-6,-5>,
 <1.55,3.3>,<2.35,3.3>,<1.70,1.3>,<.55,1.3>,<1.55,3.3>, <2.75,3.3>,<3.5,3.3>,<3.2,1.3>,<2.05,1.3>,<2.75,3.3>,
 <2.3,5.4>,<2.3,6.4>,<.9,6.5>,<.9,5.2>,<2.3,5.4>, <2.3,6.9>,<2.3,7.9>,<.9,8.1>,<.9,6.8>,<2.3,6.9>
 rotate x*90 translate -PanesLamp scale .03 translate PanesLamp no_image no_reflection no_radiosity
}
#macro DuskLamps()
 #declare LampColor = <1,.71,.41>; Called("gate") Tube(DoorLampAt, 1.6, x, .95)
 Called("gate") Gleam(DoorLampAt+<-.7,-.12,.35>, GateAt+<.1,.4,-1.1>, 5.6, 50)
 #declare LampColor = Beacon; Called("beacon") Shine(GateAt+GateLamp-z*.35, .55, 1.2)
 #declare LampColor = <1,.52,.18>; Shine(<StoreX+.2,2.4,9.6>, 2.2, 1.6) Gleam(<StoreX+.3,2.1,9.3>, <StoreX+.9,0,5.6>, 1.8, 60)
 #declare LampColor = <1,.86,.66>; Called("truck") Tube(<.3,4.25,7.0>, 1.3, x, 1.25)
 #declare LampColor = Cold; Called("train") Tube(<TrackX,4.6,2.2>, 1.4, z, .45) Called("far") Tube(<.2,4.2,17>, 1.3, x, 2)
 #declare LampColor = Warm; Called("near") Gleam(<-1.6,4.4,.2>, <-.5,0,1.9>, .45, 34)
 #if (LampOn)
  light_source { PanesLamp, rgb <1,.50,.17>*4 spotlight point_at PanesLamp-y radius 50 falloff 64 fade_distance 4 fade_power 2 Wide(x*.002, z*.002, 3, 3) } object { Panes }
  light_source { <-6,4,-3>, rgb <.07,.105,.14> shadowless }
 #end
 #if (TruckOpen) Bulb(Placed(<0,2.56,1.1>,TruckAt), .7) #end
 #if (Raised) union { HallLamps("hall", "hall", 1.3) translate GateAt+z*.65 } #end
#end

View(<-1.15,1.65,-3.2>, <-.85,1.75,7.5>, 76)
Platform()
WaitingPlace()
WaitingLife() object { TrainLight } object { Supper scale 1.12 rotate y*-16 translate <-.55,.021,1.9> }
DuskLamps()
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
