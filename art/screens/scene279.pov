/* bake
scene279
*/
// Screen 279: the pipes.
#include "dark_section.inc"
View(<-.28,1.42,13.35>, <-2.8,1.02,13.75>, 68)
DarkSection()
TorchLight(<-2.8,1.05,13.7>, .9)
Hotspot("scene279to281", object { HotPipes transform HotPipesAt })
Hotspot("scene279Bucket", object { DripBucketThing })
