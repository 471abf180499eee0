/* bake
scene187
scene187_lighter  on scene187  Lighter=1
scene187_light1   on scene187  lamp heap *.35
*/
// Screen 187: the heap before the main doors, and what the people who sat there left (188).
#include "auditorium.inc"
View(<-.78,1.48,2.0>, <-2.26,.03,7>, 60)
Auditorium()
HotspotGrown("scene187Blockade", object { PileOfSeats }, 0)
HotspotGrown("scene187to188", object { Trash }, .015)
