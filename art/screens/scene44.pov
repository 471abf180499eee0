/* bake
scene44
scene44_rim        on scene44  Rim=1 Screws=1
scene44_dooropen   on scene44  TruckOpen=1
scene44_train_*    on scene44  Named=2
scene44_light      on scene44  lamp way
*/
// Screen 44: the end of the platform. Left the truck (20), right of it the way to the train (22).
#include "platform.inc"
View(<2.62,1.62,1.2>, <2.10,1.95,9>, 54)
PlatformEnd()
HotspotGrown("scene44to20", object { TruckBox transform TruckAt }, .01)
HotspotArea("scene44to22", <1.95,0,14>, <3.2,2.7,14.1>)
HotspotShape("scene44Train", array[6] { <TrackX-1.32,2.4,17.6>, <TrackX-1.32,2.4,4.6>, <TrackX+1.32,2.4,4.6>, <TrackX+1.32,-.1,4.6>, <TrackX-1.32,-.1,4.6>, <TrackX-1.32,-.1,17.6> })
