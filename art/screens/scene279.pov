/* bake
scene279
*/
// Screen 279: the pipes.
#include "dark_section.inc"
View(<-.30,1.25,12.85>, <-2.8,.90,13.65>, 70)
DarkSection()
TorchLight(<-2.8,.95,13.6>, 1.05)
NightFill(<-1.7,1.2,14.2>, 2.2, 1.4)
Neglect(.7, 1) LightPool(<-2.7,1.0,13.5>, 1.3, <1.25,1.12,.95>, <.95,1.1,1.3>)
Hotspot("scene279to281", object { HotPipes transform HotPipesAt })
Hotspot("scene279Bucket", object { DripBucketThing })
HotspotGrown("scene279Readings", object { GaugeWatch rotate y*30 translate <-2.12,.03,14.25> }, .01)
