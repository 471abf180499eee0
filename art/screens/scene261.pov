/* bake
scene261
scene261_door_open  on scene261  CellarOpen=1
scene261_sign_*     on scene261  Named=1
scene261_light1     on scene261  lamp deep
*/
// Screen 261: down to the basement's door (262).
#include "stair_fittings.inc"
View(<1.20,Half+.62,6.15>, <1.02,Deep+1.32,DoorZ>, 58)
Neglect(.8, 1) LightPool(<1.3,Deep+1.2,DoorZ>, 1.3, <1.8,1.45,1.25>, <.7,.95,1.45>) AirGlow(<1.61,Deep+1.8,DoorZ-.14>, .35, <.45,.27,.1>)
CellarStairs() StairFittings()
DeepTube() KeypadLamp()
HotspotArea("scene261to262", <DownX0,Deep,DoorZ-.3>, <DownX1,Deep+2.3,DoorZ-.29>)
