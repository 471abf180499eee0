/* bake
scene177
scene177_greenlight1  on scene177  Servers=1
scene177_greenlight2  on scene177  Lab1=1
scene177_sign_*       on scene177  Named=1
scene177_light_blink  on scene177  lamp blink
scene177_light1       on scene177  lamp near *.5
scene177_light2       on scene177  lamp side *.5
*/
// Screen 177: the corridor as one enters. On the left the first laboratory (178), ahead the servers (179), on the right the chemicals (184).
#include "lab_corridor.inc"
View(<-.25,1.55,-1.35>, <-.05,1.22,6>, 74)
MainHall() MainLights() BlinkingTube(<.2,2.7,5.6>, z, 1.4)
HotspotGrown("scene177Mop", object { Mop rotate z*.6 rotate -y*118 translate <.55,.03,4.55> }, .01)
HotspotGrown("scene177Bucket", object { MopBucket translate <.52,0,2.65> }, .01)
HotspotArea("scene177to179", <-1.9,.1,9>, <1.2,2.3,9.1>)
Hotspot("scene177to178", box { <-2.05,0,2.3>, <-1.8,2.16,4.4> })
HotspotArea("scene177to184", <2,0,3.5>, <2.1,2.4,5.9>)
