/* bake
scene146
scene146_section1_*    on scene146  Words=7
scene146_unlocked       on scene146  Section1=1
scene146_door_open      on scene146  Section1=2
scene146_bulkhead_open  on scene146  BulkheadUp=1
scene146_section3_open  on scene146  Section3=1
scene146_dripanim__sheet  on scene146  lamp drip bare  sprite 25 124x255  Drip=0..1
scene146_light1  on scene146  lamp foot
scene146_light2  on scene146  lamp mast1
*/
// Screen 146: at the foot of the stairs, on the road. What could not go up stairs was left here. The road leads on (147).
#declare Faint = 0; #declare Ripples = .006; // more would tear what the water mirrors to shreds
#include "cavern.inc"
#include "cavern_left.inc"
#include "cavern_near.inc"
#include "pram_near.inc"
View(<2.5,2.5,17.6>, <.6,5.6,40>, 78) Neglect(.6, 6)
LightPool(<-2,4,66>, 46, <1.25,1.2,1.1>, <.66,.70,.84>)
#if (Bare) Called("drip") FallingDrop(Drip) #else
Cavern() CavernLeft()
CavernLamps()
StairLamps() DoorLamp() ShuttleLamp()
// The mains of the bays come out of the vault through a block of concrete
#local Hit = <0,0,0>; #for (I,0,2) #local P = trace(CavernRock, Placed(Chosen(array[3] {<-4.9,30,10.2>,<-3.9,30,10.6>,<-3.25,30,12.2>}, I), BaysAt), y, Hit);
 object { Block(<-.75,-.9,-.75>, <.75,4,.75>, .05) texture { Concrete } translate P } #end
// The rail's end was cast in two lifts, and carts ran against it
union {
 #for (I,0,1) box { <-.565,.38+I*.62,-.003>, <.565,.392+I*.62,.01> texture { Dark } } box { <-.603,.38+I*.62,.035>, <-.59,.392+I*.62,.965> texture { Dark } } #end
 #for (S,-1,1,2) #for (J,0,2) cylinder { <S*.36,.20+J*.60,-.003>, <S*.36,.20+J*.60,.01>, .017 texture { Dark } } #end #end
 object { Stain(.95, 1.3, DampStain) translate <-.08,1.68,-.002> }
 object { WallCrack(.7, .8, 1) translate <.22,1.25,-.001> }
 box { <-.59,-.3,-.005>, <.59,.26,-.001> Hazard(.2) }
 translate <RailX,0,25.2>
}
#end
Hotspot("scene146_dripanim__sheet", box { BucketAt+<-.62,-.1,0>, BucketAt+<.62,2.45,.01> })
HotspotGrown("scene146Pram", object { PramThing }, .01)
HotspotGrown("scene146Bucket", object { Bucket() translate BucketAt }, .012)
HotspotArea("scene146to147", <-21,0,70>, <23,9,70.1>)
