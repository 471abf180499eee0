/* bake
scene374
*/
// Screen 374: the sign over the bulkhead.
#include "last_corridor.inc"
View(<.04,2.10,11.75>, <.02,2.36,12.9>, 66)
SuitRoom() LastSignWords()
Hotspot("scene374Hazmat", object { LastSign })
