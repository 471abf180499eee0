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
View(<.6,4.4,109>, <-4.4,3.4,133>, 64)
CavernEnd() TheBays()
CavernEndLamps()
HotspotArea("scene152to153", Placed(<-7,0,-1.5>,BaysAt), Placed(<7,3,13.5>,BaysAt)) // with the cart at the road's edge
HotspotArea("scene152to165", <-17,0,171>, <18,11,171.1>)
