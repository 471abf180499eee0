/* bake
scene125
scene125_dooropen        on scene125  Kitchen=1
scene125_sign_*          on scene125  MessSign=1
scene125_light1          on scene125  lamp mess *.4
scene125_light2          on scene125  lamp map *.4
*/
// Screen 125: before the mess hall (111).
#include "landing.inc"
View(<-7.95,1.48,1.62>, <-8.75,1.36,5.4>, 74)
WestHall() MessHallBehind() WestLights()
HotspotArea("scene125to111", <-9.5,0,3.9>, <-7.6,2.0,3.95>)
