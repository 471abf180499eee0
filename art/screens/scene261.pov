/* bake
scene261
scene261_door_open  on scene261  CellarOpen=1
scene261_sign_*     on scene261  Named=1
scene261_light1     on scene261  lamp deep
*/
// Screen 261: down to the basement's door (262).
#include "cellar_fittings.inc"
View(<1.20,Half+.62,6.15>, <1.02,Deep+1.32,DoorZ>, 58)
CellarStairs() StairFittings()
DeepTube() KeypadGlow()
HotspotArea("scene261to262", <DownX0,Deep,DoorZ-.3>, <DownX1,Deep+2.3,DoorZ-.29>)
