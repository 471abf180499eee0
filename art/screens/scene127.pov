/* bake
scene127
scene127_fuseboxopen  on scene127  BoxOpen=1
scene127_fuse         on scene127_fuseboxopen  SpareFuse=1
*/
// Screen 127: the end of the dark hallway, with a dead fuse box (143) beside a door behind rubble.
#include "kit.inc"
#include "items/electric.inc"
#include "dark_hall.inc"
View(<-.06,1.55,5.7>, <-.05,1.22,HallEnd>, 64)
DarkHall()
StickLight(<-.45,.95,7.35>, .75, <.55,2.3,7.3>)
HotspotShape("scene127Rubble", array[6] { <-.6,0,7.3>, <-.2,.8,8.0>, <0,1.2,8.2>, <1.0,1.3,8.2>, <1.0,0,7>, <.2,-.1,7> })
Hotspot("scene127Door", box { <-.1,1.05,HallEnd-.05>, <.97,2.1,HallEnd> })
HotspotGrown("scene127to143", object { box { <0,0,-.2>, <.62,.7,0> } transform DeadBoxAt }, .01)
