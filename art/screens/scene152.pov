/* bake
scene152
scene152_area1          on scene152  Dirt=3
scene152_area2          on scene152  Dirt=28
scene152_text_*         on scene152  SignLit=1
scene152_bulkhead_open  on scene152  BulkheadUp=1
scene152_door_open      on scene152  Section3=1
scene152_light1          on scene152  lamp mast0
scene152_light2          on scene152  lamp bays
scene152_light3          on scene152  lamp section3
*/
// Screen 152: where the road ends. Left the parking bays (153), ahead the bulkhead (165).
#include "bulkhead.inc"
#include "bays.inc"
View(<.6,4.4,109>, <-4.4,3.4,133>, 64)
#declare BaysAt = transform { rotate -y*90 translate <-5.6,.27,133> }
CavernEnd()
union { object { BayGround clipped_by { box { <-7,-1,-.9>, <7,1,14> } } } BaysAlone() transform BaysAt }
CavernEndLamps()
Called("bays") #declare LampColor = <1,.74,.42>; Shine(Placed(<-1,5,4>,BaysAt), 8, 4)
HotspotArea("scene152to153", Placed(<-7,0,1>,BaysAt), Placed(<7,3,13.5>,BaysAt))
HotspotArea("scene152to165", <-7.5,0,172>, <7.5,11,172.1>)
