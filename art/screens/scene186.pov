/* bake
scene186
scene186_sign_*        on scene186  Named=1
scene186_woodenbeams   on scene186  Barred=1
scene186_door_open     on scene186  Open=1
scene186_projector_on  on scene186  Running=1
scene186_light1        on scene186  lamp heap *.35
scene186_light2        on scene186  lamp door *.22
scene186_light3        on scene186  lamp foot *.35
*/
// Screen 186: what the speaker saw: seats, the projection room's door (176) and a heap before the main doors (187).
#include "auditorium.inc"
#include "auditorium_door.inc"
View(<.12,1.78,-1.0>, <-.42,1.05,BackZ>, 66) Neglect(.5, 1)
Auditorium() object { Stage } object { MachineSeen } object { WornPlanks }
#declare LampColor = <1,.80,.55>; Gleam(<.6,3.6,5.2>, <2.3,1.3,BackZ>, 1.5, 30)
#if (!Named) object { Pictogram(5, .145, <.62,.58,.48>) translate <.53,ProjDoorH+.24,-.022> transform ProjDoorAt } #end
object { Microphone translate <.26,StageY,.35> }
object { Curtain(1.7, 4.2, 5) translate <-2.86,HallTop+.1,1.0> }
#declare LampColor = <1,.60,.28>;
Called("foot")
#if (LampOn)
 light_source { <0,StageY+.16,StageEdge-.25>, rgb LampColor*.75 fade_distance 1.1 fade_power 2 shadowless }
#end
LampDone()
Hotspot("scene186Microphone", object { Microphone translate <.26,StageY,.35> })
HotspotGrown("scene186to176", union { object { ProjDoor transform ProjDoorAt } object { DoorSteps } }, .01)
HotspotGrown("scene186to187", union { object { PileOfSeats } object { MainDoors } }, .005)
