/* bake
scene125
scene125_dooropen        on scene125  Kitchen=1
scene125_sign_*          on scene125  MessSign=1
scene125_light1          on scene125  lamp mess *.4
scene125_light2          on scene125  lamp map *.4
*/
// Screen 125: before the mess hall (111), where supper stands on the tables.
#include "mess_hall.inc"
#include "supper_walls.inc"
#include "landing_near.inc"
#undef Wisps
#declare Wisps = function(x,y,z) { // from here soft breath; its single threads would be torn strips
 pow(max(0,1-pow((x-.30*y*sin(y*5+z))/(.50+.45*y),2)),2)*(1-exp(-y*9))*pow(1-min(1,y),1.3)*(.16+.55*pow(Curl(x*.8,y*.8,z),2.5))
}
View(<-7.95,1.48,1.62>, <-8.75,1.36,5.4>, 74)
Neglect(.6, 1) LightPool(<-8.5,1.2,5.6>, 2.6, <1.15,1.10,1.04>, <.90,.95,1.08>)
WestHall() WestHallNear()
union { MessHall() SupperWalls() VendingRoom() VendingGlow() object { Barricade } translate <-8.25,0,4.22> }
#declare LampColor = <1,.70,.38>; Called("mess") Pendant(<-9.85,1.78,7.4>, <.46,.10,.03>, 0, 2.6) Called("mess") Pendant(<-7.2,1.78,9.1>, <.46,.10,.03>, 0, 2.6)
#declare LampColor = <1,.80,.55>; Called("map") Shine(<-8.9,2.30,2.75>, 1.5, 1.0)
#if (LampOn) light_source { <-8.9,2.5,9.2>, rgb <1,.66,.36>*.55 shadowless fade_distance 2 fade_power 2 } #end // what the red tables give back
HotspotArea("scene125to111", <-9.5,0,3.9>, <-7.6,2.0,3.95>)
HotspotGrown("scene125Bell", object { SupperBell translate <-7.36,1.86,3.895> }, .01)
