/* bake
scene263
scene263_sign_*  on scene263  Named=1
scene263_light1  on scene263  lamp ward
*/
// Screen 263: the ward's door (239). They went in without their slippers.
#include "cellar_fittings.inc"
View(<.62,Half+1.46,2.15>, <-1.30,Half+1.30,EndZ>, 71)
CellarStairs() StairFittings()
StairTube() WardGlow()
Hotspot("scene263to239", object { WardDoor })
HotspotGrown("scene263Slippers", object { Slippers }, .005)
