/* bake
scene21
scene21_rim      on scene21      Rim=1
scene21_screws   on scene21_rim  Screws=1
*/
// Screen 21: the wheel that somebody meant to mend.
#include "truck_yard.inc"
View(<2.55,.98,.55>, <1.0,.56,1.2>, 62)
Yard()
Tube(<2.6,3.5,-1.6>, 1.2, z, 2.4)
#declare LampColor = Cold; Shine(<3.6,1.8,3.2>, .5, 2)
HotspotGrown("scene21Rim", object { TruckRim }, .01)
