/* bake
scene170
scene170_gate_open  on scene170  GateOpen=1
scene170_sign_*     on scene170  Named=1
scene170_gate_*     on scene170  Named=3
scene170_light1     on scene170  lamp lobby
scene170_light2     on scene170  lamp labs
*/
// Screen 170: before the gate. Left the auditorium (173), right the way to the laboratories (174).
#include "gate_hall_near.inc"
View(<.12,1.38,1.7>, <0,1.66,10>, 66) Neglect(.8, 1.2)
LightPool(<0,1.3,9.4>, 3.6, <1.2,1.12,.98>, <.46,.57,.66>)
GateHall() AtTheGate() VisitorsLeft() BeforeLabs() AtAuditorium() object { NoteOnBar } NoEntryFromAfar()
LobbyTube() LabTubes() LampHaze("lobby", <0,HallTop-.08,8.1>, .85, .7, White*.20)
Called("lobby") // the tube shines on the ceiling with all its length
#if (LampOn) #for (S,-1,1,2) #for (I,2,3) light_source { <S*I*.25,HallTop-.22,8.1>, rgb White*1.1 shadowless fade_distance .4 fade_power 2 } #end #end #end
LampDone()
HotspotArea("scene170to171", <-GateW,0,10>, <GateW,GateH,10.01>)
Hotspot("scene170to173", box { <AudX-.05,0,0>, <AudX+AudW+.05,2.55,.01> transform AuditoriumAt })
Hotspot("scene170to174", box { <LabX0,0,0>, <LabX1,2.5,.01> transform LabsAt })
