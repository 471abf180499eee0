/* bake
scene110
scene110_coin            on scene110  Coin2=1
scene110_sign_*          on scene110  MessSign=1 MapNames=1
scene110_light1          on scene110  lamp mess *.4
scene110_light2          on scene110  lamp map *.4
*/
// Screen 110: the junction. Left the dark hallway (126), ahead a map (248), right the mess hall (125).
#include "mess_hall.inc"
#include "supper_walls.inc"
#include "landing_near.inc"
View(<-5.75,1.5,2.62>, <-10.4,1.22,2.70>, 80)
Neglect(.4, 1) LightPool(<-9.4,1.1,2.8>, 2.0, <1.15,1.08,.98>, <.72,.80,.95>) AirBeam(<-10.15,2.0,2.7>, <-10.3,.6,2.7>, 45, Warm*.15)
WestHall() WestLights() WestHallNear()
union { MessHall() SupperWalls() translate <-8.25,0,4.22> }
#declare LampColor = <1,.78,.50>; Pendant(<-7.95,2.14,2.22>, <.42,.14,.03>, 0, 1.8) AirBeam(<-7.95,2.14,2.22>, <-7.95,0,2.22>, 45, LampColor*.1)
NightFill(<-8.3,1.5,.9>, .5, 1.2) #declare LampColor = <.50,.74,.80>; Shine(<-8.3,2.2,-2.4>, 1.5, 1.2) // the dark hallway, lit from where its ceiling broke
HotspotArea("scene110to125", <-9.5,0,3.85>, <-7.6,2.45,3.9>)
HotspotArea("scene110to126", <-9.5,0,1.5>, <-7.6,2.3,1.55>)
HotspotGrown("scene110to248", object { MapFrame transform MapAt }, .01)
HotspotArea("scene110Slippers", <-9.75,0,1.85>, <-9.7,.46,3.55>)
