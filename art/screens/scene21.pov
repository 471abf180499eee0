/* bake
scene21
scene21_rim      on scene21      Rim=1
scene21_screws   on scene21_rim  Screws=1
*/
// Screen 21: the wheel that somebody meant to mend.
#include "platform.inc"
View(Placed(<2.55,.98,.55>,TruckAt), Placed(<1.0,.56,1.2>,TruckAt), 62)
PlatformEnd()
HotspotGrown("scene21Rim", object { TruckRim transform TruckAt }, .01)
