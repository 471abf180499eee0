/* bake
scene263
scene263_sign_*  on scene263  Named=1
scene263_light1  on scene263  lamp ward
*/
// Screen 263: the ward's door (239). They went in without their slippers.
#include "stair_fittings.inc"
#include "ward_door_near.inc"
#include "fine_shadows.inc"
View(<.62,Half+1.46,2.15>, <-1.30,Half+1.30,EndZ>, 71)
Neglect(.75, .8) LightPool(<-1.5,Half+1.3,4>, 1.4, <1.3,1.08,1.0>, <.50,.64,.86>) AirGlow(<-1.76,Half+2.2,3.75>, .4, <.45,.27,.1>)
CellarStairs() StairFittings()
StairTube() WardGlow() CoatLamp()
#if (LampOn) light_source { <.95,Half+2.15,5.25>, rgb <.30,.42,.36>*.9 shadowless fade_distance .7 fade_power 2 } #end // so that one sees where the pipes go
box { <DownX0,Half+1.5,EndZ+.225>, <DownX0+.17,Half+2.3,EndZ+.23> no_image no_reflection no_radiosity } // or the tube would pick one length out of them
Hotspot("scene263to239", object { WardDoor })
HotspotGrown("scene263Slippers", object { Slippers }, .005)
Hotspot("scene263Gowns", object { Gowns })
