/* bake
scene262
scene262_light_green  on scene262  Unlocked=1
scene262_door_open    on scene262_light_green  CellarOpen=1
scene262_light1       on scene262  lamp deep
*/
// Screen 262: the basement's door and its keypad (274).
#include "cellar_stairs.inc"
View(<1.02,Deep+1.42,7.95>, <1.06,Deep+1.26,DoorZ>, 58)
CellarStairs()
DeepTube() KeypadGlow()
HotspotArea("scene262to264", <.40,Deep,DoorZ>, <.40+CellarW,Deep+2.06,DoorZ+.01>)
HotspotGrown("scene262to274", box { <-.075,-.115,-.04>, <.075,.13,0> transform KeypadAt }, .015)
