/* bake
scene67
scene67_dooropen     on scene67  Open=1
scene67_lightblink   on scene67  lamp lost
scene67_light1       on scene67  lamp below *.3
scene67_light2       on scene67  lamp door *.4
*/
// Screen 67: the hallway that ends in the air. On its right the door of the stairwell (68, or 104 once it is open).
#include "stairs.inc"
View(<-.72,1.50,-.35>, <.16,1.02,4.6>, 72)
Hallway() FarRooms() HallLights()
#if (Open) Stairwell() #end
Hotspot("scene67to68", union { object { DoorCase(.9, 2.05, .14) } box { 0, <.9,2.05,.1> } transform StairsDoorAt })
HotspotArea("scene67Collapse", <-1.2,-.2,BreakZ>, <1.2,2.5,BreakZ+.1>)
HotspotArea("scene67Board", <-1.2,1.2,1.72>, <-1.17,1.86,2.92>)
