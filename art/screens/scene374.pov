/* bake
scene374
*/
// Screen 374: the sign over the bulkhead.
#include "last_corridor.inc"
View(<0,2.16,11.0>, <0,2.30,12.9>, 62)
SuitRoom() LastSignWords()
Hotspot("scene374Hazmat", object { LastSign })
