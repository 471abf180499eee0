/* bake
scene44
scene44_rim        on scene44  Rim=1 Screws=1
scene44_dooropen   on scene44  TruckOpen=1
scene44_train_*    on scene44  Named=2
scene44_light      on scene44  lamp way
*/
// Screen 44: the end of the platform. Left the truck (20), right of it the way to the train (22).
#include "platform.inc"
#include "platform_near.inc"
#include "platform_dusk.inc"
View(<2.62,1.62,1.2>, <2.10,1.95,9>, 54)
PlatformEnd() object { TrainLight }
Neglect(.7, 1)
Haze(<.020,.036,.046>, 70)
LightPool(Placed(<0,1.6,0>,TruckAt), 2.6, <1.25,1.14,1>, <.78,.88,1.05>)
AirGlow(WayAt+<0,2.2,1.2>, 1.2, <.30,.55,.62>*.16)
HotspotGrown("scene44to20", union { object { TruckBox } object { Hub } transform TruckAt }, .01)
HotspotArea("scene44to22", <1.95,0,14>, <3.2,2.7,14.1>)
HotspotGrown("scene44Toolbox", box { <-.27,0,-.26>, <.27,.37,.26> rotate y*-24 translate <.10,.021,7.75> }, .01)
HotspotShape("scene44Train", array[6] {
 <TrackX-1.32,2.4,17.6>, <TrackX-1.32,2.4,4.6>, <TrackX+1.32,2.4,4.6>, <TrackX+1.32,-.1,4.6>, <TrackX-1.32,-.1,4.6>,
  <TrackX-1.32,-.1,17.6>
})
