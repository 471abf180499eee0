/* bake
scene68
scene68_lock2     on scene68  Stage=2
scene68_lock3     on scene68  Stage=3
*/
// Screen 68: before the stairwell's door, which a strange padlock holds (35).
#include "stairs.inc"
View(<-.62,1.42,2.62>, <1.2,1.20,3.20>, 64)
Hallway() FarRooms() HallLights()
Hotspot("scene68Door", box { <0,0,-.02>, <.9,2.05,.05> transform StairsDoorAt })
HotspotGrown("scene68Sign", object { StairsSignThing translate <.30,1.52,-.012> transform StairsDoorAt }, .01)
HotspotGrown("scene68to35", object { StairsLock() transform LockOnDoor }, .015)
