/* bake
scene176
scene176_woodenbeams   on scene176  Barred=1
scene176_door_open     on scene176  Open=1
scene176_projector_on  on scene176  Running=1
scene176_sign_*        on scene176  Named=1
*/
// Screen 176: the door of the projection room (189), barred from outside.
#declare FineSeats = 1;
#include "auditorium.inc"
#include "auditorium_door.inc"
View(<.55,1.90,3.9>, <1.95,1.62,BackZ>, 66) Neglect(.7, 1)
LightPool(<2.1,1.6,BackZ>, 1.25, <1.15,1.05,.92>, <.3,.38,.58>)
Auditorium()
#declare LampColor = <1,.80,.55>; Gleam(<.6,3.6,5.2>, <2.3,1.3,BackZ>, 1.5, 30)
object { MachineSeen } object { WornPlanks }
// Soft light from the stage, into the flutes of the nearest seats
#if (LampOn) light_source { <2.0,1.75,4.3>, rgb <1,.72,.5>*1.6 spotlight point_at <2.0,.55,5.55> radius 22 falloff 44 fade_distance .8
 fade_power 2 shadowless } #end
HotspotGrown("scene176to189", union { object { ProjDoor transform ProjDoorAt } object { Barricade transform ProjDoorAt } }, .005)
Hotspot("scene176Bottles", box { <.08,.80,.12>, <.90,1.05,.36> translate <-.05,0,BackZ-.48> })
