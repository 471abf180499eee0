/* bake
scene108
scene108_dooropen        on scene108  Office=1
scene108_elevatoropen    on scene108  Lift=1
scene108_plank1          on scene108  Plank1=1
scene108_fuseboxopen     on scene108  FuseBoxOpen=1
scene108_plank2          on scene108  Plank2=1
scene108_lightblink      on scene108_plank2  lamp stutter
scene108_light1          on scene108  lamp orange *.4
scene108_light2          on scene108  lamp far *.4
*/
// Screen 108: the second level. Left the hall to the storage room (109), ahead a chasm (130) and what lies beyond it.
#include "kit.inc"
#include "landing.inc"
View(<1.12,1.72,-1.45>, <-.38,.62,4.6>, 78)
ChasmCorridor() WestWalls() CorridorLights()
HotspotArea("scene108to109", <-1.85,0,1.5>, <-1.8,2.25,3.9>)
HotspotShape("scene108to130", array[5] { <-1.7,2.5,EndZ>, <1.8,2.5,EndZ>, <1.8,.4,TornZ>, <1.8,-.8,TornZ>, <-1.7,-.3,ChasmZ.x> })
HotspotArea("scene108Suitcases", <1.4,0,-1>, <1.75,.6,2.3>)
