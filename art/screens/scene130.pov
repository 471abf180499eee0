/* bake
scene130
scene130_dooropen        on scene130  Office=1
scene130_elevatoropen    on scene130  Lift=1
scene130_fuseboxopen     on scene130  FuseBoxOpen=1
scene130_plank1          on scene130  Plank1=1
scene130_plank2          on scene130_plank1  Plank2=1
scene130_lighton         on scene130  lamp stutter
scene130_light1          on scene130  lamp orange *.4
scene130_light2          on scene130  lamp far *.4
*/
// Screen 130: before the chasm. One plank reaches to the ledge (131), another one from there to the far side.
#include "kit.inc"
#include "landing_near.inc"
#include "ledge_near.inc"
View(<.62,1.60,1.75>, <-.25,.42,7.0>, 74)
Neglect(.6, 1)
LightPool(<.1,.6,10.6>, 4.4, <1.15,1.10,1.04>, <.40,.54,.80>)
AirBeam(<.3,3.7,6.6>, <.1,-1,7>, 26, <.06,.11,.12>)
AirGlow(<.6,-3.6,5.8>, 1.8, <.022,.035,.042>)
ChasmCorridor() CorridorLights() ChasmNear() LobbyNear() object { TornWalls }
// the lost lamp shows what the ledge stands on: warm bricks before cold rock
AirBeam(LostLampAt, LostLampAt-y*2.2, 60, <.032,.016,.006>)
#declare LampColor = <1,.60,.30>; Gleam(<.70,-.50,5.7>, <.20,-1.35,7.4>, 1.9, 62) #declare LampColor = Warm;
HotspotShape("scene130Chasm", array[6] { <-1.8,.9,9>, <-1.8,.2,4.6>, <-.1,0,4.6>, <.0,0,2.9>, <1.8,0,2.9>, <1.8,.9,9> })
HotspotShape("scene130to131", array[6] { <-1.5,0,3.7>, <.1,0,3.7>, <1.3,0,6.4>, <1.3,0,8.8>, <-1.0,0,8.8>, <-1.1,0,6.4> })
HotspotShape("scene130Across", array[4] { <-1.8,0,FarEdge-.5>, <-1.8,2.5,FarEdge>, <1.8,2.5,FarEdge>, <1.8,0,FarEdge-.5> })
HotspotGrown("scene130Train", object { ToyTrain scale 1.25 rotate -y*62 translate <-1.12,0,4.50> }, .008)
HotspotArea("scene130Hose", <1.62,1.17,3.93>, <1.8,1.67,4.37>)
