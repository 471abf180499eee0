/* bake
scene359
*/
// Screen 359: the curtain of lead. Somebody went through in a hurry.
#include "last_corridor.inc"
View(<.30,1.48,3.75>, <.05,1.16,6.4>, 64)
LastCorridor()
#declare LampColor = <.80,.92,1>; SpotLamp(<-.9,2.45,4.4>, <-.1,1.2,6.4>, .5, 40)
HotspotArea("scene359to364", <-.85,.15,6.3>, <.95,2.25,6.4>)
