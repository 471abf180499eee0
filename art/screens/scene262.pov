/* bake
scene262
scene262_light_green  on scene262  Unlocked=1
scene262_door_open    on scene262_light_green  CellarOpen=1
scene262_light1       on scene262  lamp deep
*/
// Screen 262: the basement's door and its keypad (274).
#include "cellar_fittings.inc"
View(<.72,Deep+1.45,8.05>, <1.16,Deep+1.32,DoorZ>, 62)
CellarStairs() StairFittings()
DeepTube() KeypadGlow()
HotspotArea("scene262to264", <.40,Deep,DoorZ>, <.40+CellarW,Deep+2.06,DoorZ+.01>)
HotspotGrown("scene262to274", box { <-.075,-.115,-.04>, <.075,.13,0> transform KeypadAt }, .015)
