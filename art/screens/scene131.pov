/* bake
scene131
scene131_dooropen        on scene131  Office=1
scene131_elevatoropen    on scene131  Lift=1
scene131_fuseboxopen     on scene131  FuseBoxOpen=1
scene131_plank2          on scene131  Plank2=1
scene131_text_*          on scene131  Director=1
scene131_lighton         on scene131  lamp stutter
scene131_light1          on scene131  lamp far *.4
scene131_light2          on scene131  lamp hole *.4
*/
// Screen 131: on the way to the ledge, with the far side (132) beyond it.
#declare Plank1 = 1;
#include "kit.inc"
#include "landing_near.inc"
#include "ledge_near.inc"
View(<-.38,1.66,6.55>, <.10,.30,11.1>, 76)
Neglect(.6, 1) LightPool(<.1,.8,14.2>, 3.0, <1.18,1.12,1.04>, <.46,.58,.86>) AirBeam(<.3,3.9,9.6>, <.1,-1,10>, 24, <.05,.09,.10>)
ChasmCorridor() CorridorLights() ChasmNear() #declare TitleMark = TitleMarkNear; LobbyNear() object { TornWalls }
#if (LampOn) // the cold that comes up from below has a light of its own
 light_source { <1.0,-2.3,9.5>, rgb <.20,.62,.78>*2.6 shadowless fade_distance .8 fade_power 2 }
 light_source { <-1.3,-2.2,8.9>, rgb <.20,.62,.78>*2.2 shadowless fade_distance .8 fade_power 2 }
#end
AirGlow(<1.5,-1.7,9.3>, .8, <.10,.34,.42>) AirGlow(<-1.6,-1.7,8.9>, .8, <.10,.34,.42>)
HotspotShape("scene131Chasm", array[4] { <-1.8,1.0,8>, <-1.8,.3,FarEdge-.4>, <1.8,.3,FarEdge-.4>, <1.8,1.0,8> })
HotspotShape("scene131Platform", array[4] { <-.9,0,7.2>, <-.9,0,8.9>, <1.25,0,8.9>, <1.25,0,7.2> })
HotspotShape("scene131WoodSpot", array[4] { <-.8,0,8.7>, <-.9,0,FarEdge-.2>, <1.3,0,FarEdge-.2>, <1.2,0,8.7> })
HotspotShape("scene131to132", array[4] { <-1.8,0,FarEdge-.2>, <-1.8,2.5,FarEdge>, <1.8,2.5,FarEdge>, <1.8,0,FarEdge-.2> })
