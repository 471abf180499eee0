/* bake
scene132
scene132_dooropen        on scene132  Office=1
scene132_elevatoropen    on scene132  Lift=1
scene132_keycardreader   on scene132_elevatoropen  Reader=1
scene132_fuseboxopen     on scene132  FuseBoxOpen=1
scene132_text_*          on scene132  Director=1
scene132_light1          on scene132  lamp far *.5
scene132_light2          on scene132  lamp hole *.5
*/
// Screen 132: the far side, with the director's door (136) and the lift (133). Straight on, as the game lays fuses on the board.
#include "kit.inc"
#include "landing_near.inc"
View(<.02,1.34,11.15>, <.02,1.34,EndZ>, 66)
Neglect(.7, 1) LightPool(<.2,1.4,EndZ>, 1.3, <1.15,1.1,1.05>, <.26,.42,.78>) AirGlow(<.18,2.28,EndZ-1.5>, .5, Warm*.25)
ChasmCorridor() CorridorLights() LobbyNear()
Hotspot("fuses", object { BoardArea transform BoardInBox })
HotspotArea("scene132to133", <-.50,0,EndZ-.05>, <1.78,2.3,EndZ>)
Hotspot("scene132to136", union { object { DoorCase(.9, 2.05, .14) } box { 0, <.9,2.05,.05> } transform OfficeDoorAt })
HotspotArea("scene132Board", <1.78,1.4,14.5>, <1.8,1.95,15.3>)
