/* bake
scene110
scene110_coin            on scene110  Coin2=1
scene110_sign_*          on scene110  MessSign=1
scene110_light1          on scene110  lamp mess *.4
scene110_light2          on scene110  lamp map *.4
*/
// Screen 110: the junction. Left the dark hallway (126), ahead a map (248), right the mess hall (125).
#include "mess_hall.inc"
#include "supper_walls.inc"
#include "landing_near.inc"
View(<-5.75,1.5,2.62>, <-10.4,1.22,2.70>, 80)
Neglect(.7, 1) AirBeam(<-10.15,2.0,2.7>, <-10.3,.6,2.7>, 45, Warm*.15)
WestHall() WestLights() WestHallNear()
union { MessHall() SupperWalls() translate <-8.25,0,4.22> }
NightFill(<-8.3,1.5,.9>, 1.1, 1.2) // in the mouth of the dark hallway
HotspotArea("scene110to125", <-9.5,0,3.85>, <-7.6,2.45,3.9>)
HotspotArea("scene110to126", <-9.5,0,1.5>, <-7.6,2.3,1.55>)
HotspotGrown("scene110to248", object { MapFrame transform MapAt }, .01)
HotspotArea("scene110Slippers", <-9.75,0,1.85>, <-9.7,.46,3.55>)
