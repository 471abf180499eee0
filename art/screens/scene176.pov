/* bake
scene176
scene176_woodenbeams   on scene176  Barred=1
scene176_door_open     on scene176  Open=1
scene176_projector_on  on scene176  Running=1
scene176_sign_*        on scene176  Named=1
*/
// Screen 176: the door of the projection room (189), barred from outside.
#include "auditorium.inc"
View(<1.70,1.62,4.15>, <2.18,1.62,BackZ>, 62)
Auditorium()
HotspotGrown("scene176to189", union { object { ProjDoor transform ProjDoorAt } object { Barricade transform ProjDoorAt } }, .005)
