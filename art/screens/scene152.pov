/* bake
scene152
scene152_area1          on scene152  Dirt=3
scene152_area2          on scene152  Dirt=28
scene152_text_*         on scene152  Words=4
scene152_bulkhead_open  on scene152  BulkheadUp=1
scene152_door_open      on scene152  Section3=1
scene152_light1          on scene152  lamp mast7
scene152_light2          on scene152  lamp bays
scene152_light3          on scene152  lamp section3
*/
// Screen 152: where the road ends. Left the parking bays (153), ahead the bulkhead (165).
#include "bulkhead.inc"
#declare Ripples = .006;
#include "cavern_near.inc"
// Near by it was laid anew, and is dry: a dark puddle there reads as a hole or a shadow
#declare Road = union { object { Road scale <-1,1,1> } object { Block(<-3.99,-.1,100>, <3.99,.0615,124.7>, .003) texture { DryRoad } }
 box { <-4,0,124.67>, <4,.0618,124.74> pigment { rgb .012 } finish { diffuse .7 } } } // the joint is sealed with tar
#include "bays_left.inc"
View(<.6,4.4,109>, <-4.4,3.4,133>, 64) Neglect(.7, 3)
LightPool(Placed(<0,1,5>,BaysAt), 17, <1.2,1.12,1>, <.62,.70,.88>)
AirGlow(<-3.55,7.8,127>, 1.8, RoadLight*.16) AirGlow(<-3.55,7.8,142>, 1.8, RoadLight*.14) AirGlow(Placed(<-1.2,1.8,-.6>,CabinAt), 2.4, Amber*.10)
CavernEnd() TheBays() union { BaysLeft() object { SpiltPaint } transform BaysAt }
CavernEndLamps()
RoadBlock()
HotspotArea("scene152to153", Placed(<-7,0,-1.5>,BaysAt), Placed(<7,3,13.5>,BaysAt)) // with the cart at the road's edge
HotspotArea("scene152to165", <-17,0,171>, <18,11,171.1>)
