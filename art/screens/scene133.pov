/* bake
scene133
scene133_dooropen        on scene133  Office=1
scene133_elevatoropen    on scene133  Lift=1
scene133_keycardreader   on scene133_elevatoropen  Reader=1
scene133_fuseboxopen     on scene133  FuseBoxOpen=1
scene133_buttonlight     on scene133  CallLit=1
scene133_text_*          on scene133  Director=1
scene133_doorleft        on scene133  sprite 1 320x1053 Leaf=1..1
scene133_doorright       on scene133  sprite 1 320x1053 Leaf=2..2
scene133_light1          on scene133  lamp far *.5
scene133_light2          on scene133  lamp hole *.5
*/
// Screen 133: the lift (135), its call button and its fuse box (134). Straight on, so that its doors can slide as pictures.
#ifndef (Leaf) #declare Leaf = 0; #end // which of them is asked for
#include "kit.inc"
#include "landing_near.inc"
View(<.15,1.24,12.3>, <.15,1.24,EndZ>, 69)
Neglect(.6, .8) LightPool(<.6,1.6,EndZ>, 1.05, <1.15,1.1,1.05>, <.28,.45,.85>)
ChasmCorridor() CorridorLights() LobbyNear()
Hotspot("fuses", object { BoardArea transform BoardInBox })
#macro InDoorway(Name, X0, X1) Hotspot(Name, object { box { <X0,0,.01>, <X1,LiftHigh,.02> } transform LiftAt }) #end
InDoorway("doorway", 0, LiftWide) InDoorway("scene133_doorleft", 0, LiftWide/2) InDoorway("scene133_doorright", LiftWide/2, LiftWide)
HotspotArea("scene133to134", <.90,.95,EndZ-.05>, <1.78,1.75,EndZ>)
InDoorway("scene133to135", 0, LiftWide)
Hotspot("scene133Door", union { object { DoorCase(.9, 2.05, .14) } box { 0, <.9,2.05,.05> } transform OfficeDoorAt })
HotspotArea("scene133Board", <1.78,1.4,14.5>, <1.8,1.95,15.3>)
