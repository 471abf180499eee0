/* bake
scene127
scene127_fuseboxopen  on scene127  BoxOpen=1
scene127_fuse         on scene127_fuseboxopen  SpareFuse=1
*/
// Screen 127: the end of the dark hallway, with a dead fuse box (143) beside a door behind rubble.
#include "kit.inc"
#include "items/electric.inc"
#include "dark_hall.inc"
#include "dark_fingers.inc"
View(<.30,1.30,5.5>, <-.08,.98,HallEnd>, 73)
Neglect(.45, 1) AirBeam(<.1,3.3,7.5>, <.55,.3,7.8>, 15, FromRoof*.2)
DarkHall()
union { // the box is fed through the floor
 cylinder { <.31,-1.08,-.021>, <.31,-.74,-.021>, .02 }
 cylinder { <.31,-.765,-.021>, <.31,-.715,-.021>, .028 }
 object { Drum(.045, .016, .004) translate <.31,-1.08,-.03> }
 texture { Zinc } transform DeadBoxAt
}
StickLight(<-.45,.45,7.1>, 1.5) JunctionLight(<.5,1.7,5.0>, <-.35,1.45,HallEnd>, 1.35, 16) RoofLight(<.1,3.3,7.5>, <.6,.6,7.9>, 1.7)
NightFill(<0,2,6>, .6, 2) #if (LampOn) light_source { <.7,.7,6.5>, rgb FromJunction*.5 shadowless fade_distance .6 fade_power 2 } #end
HotspotShape("scene127Rubble", array[6] { <-.4,0,7.5>, <-.1,.5,8.0>, <.2,1.1,8.2>, <1.0,1.3,8.2>, <1.0,0,7>, <.2,-.1,7> })
Hotspot("scene127Door", box { <-.05,1.05,HallEnd-.05>, <.97,2.1,HallEnd> })
HotspotGrown("scene127to143", object { box { <0,0,-.2>, <.62,.7,0> } transform DeadBoxAt }, .01)
HotspotArea("scene127Coil", <-1.05,1.48,7.36>, <-.96,1.95,7.74>)
