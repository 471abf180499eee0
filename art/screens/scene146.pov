/* bake
scene146
scene146_section1_*    on scene146  Words=1
scene146_unlocked       on scene146  Section1=1
scene146_door_open      on scene146  Section1=2
scene146_bulkhead_open  on scene146  BulkheadUp=1
scene146_dripanim__sheet  on scene146  lamp drip bare  sprite 25 124x255  Drip=0..1
scene146_light1  on scene146  lamp foot
scene146_light2  on scene146  lamp mast1
*/
// Screen 146: at the foot of the stairs, on the road. What could not go up stairs was left here. The road leads on (147).
#include "cavern.inc"
#include "cavern_left.inc"
#include "cavern_near.inc"
View(<2.5,2.5,17.6>, <.6,5.6,40>, 78) Neglect(.6, 6)
LightPool(<-2,4,66>, 46, <1.25,1.2,1.1>, <.66,.70,.84>)
#if (Bare) Called("drip") FallingDrop(Drip) #else
Cavern() CavernLeft()
CavernLamps()
StairLamps() DoorLamp() ShuttleLamp()
#end
Hotspot("scene146_dripanim__sheet", box { BucketAt+<-.62,-.1,0>, BucketAt+<.62,2.45,.01> })
HotspotGrown("scene146Pram", object { PramThing }, .01)
HotspotGrown("scene146Bucket", object { Bucket() translate BucketAt }, .012)
HotspotArea("scene146to147", <-21,0,70>, <23,9,70.1>)
