/* bake
scene359
*/
// Screen 359: the curtain of lead. Somebody went through in a hurry.
#include "last_corridor.inc"
View(<.30,1.48,3.30>, <.05,1.02,6.4>, 70)
LastCorridor() LastTube(.42)
#declare LampColor = <.80,.92,1>; SpotLamp(<-.9,2.45,4.4>, <-.1,1.2,6.4>, .35, 55)
HotspotArea("scene359to364", <-.85,.15,6.3>, <.95,2.25,6.4>)
