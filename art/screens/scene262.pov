/* bake
scene262
scene262_light_green  on scene262  Unlocked=1
scene262_door_open    on scene262_light_green  CellarOpen=1
scene262_light1       on scene262  lamp deep
*/
// Screen 262: the basement's door and its keypad (274).
#include "stair_fittings.inc"
#undef Wide
#macro Wide(A, B, N, M) // long shadows on bare walls: finer than elsewhere, or one sees their grain
 #if (!Glance) area_light A, B, 9, #if (M>1) 9 #else 1 #end adaptive 2 #if (!Plain) jitter #end #if (M>1) circular orient #end #end
#end
View(<.86,Deep+1.45,7.72>, <1.14,Deep+1.0,DoorZ>, 66)
Neglect(.8, .7) LightPool(<1.3,Deep+1.3,DoorZ>, 1, <1.9,1.5,1.3>, <1,1.35,2>) AirGlow(<1.61,Deep+1.8,DoorZ-.14>, .32, <.45,.27,.1>)
CellarStairs() StairFittings()
#if (CellarOpen) union { CellarFittings() translate <.40+CellarW/2,Deep,DoorZ+.2> } #end // the fans show through the next doorway
DeepTube() KeypadLamp()
HotspotArea("scene262to264", <.40,Deep,DoorZ>, <.40+CellarW,Deep+2.06,DoorZ+.01>)
HotspotGrown("scene262to274", box { <-.075,-.115,-.04>, <.075,.13,0> transform KeypadAt }, .015)
