/* bake
scene372
*/
// Screen 372: the label of what lies in front in the locker's lock.
#include "last_corridor.inc"
View(<1.20,1.52,11.90>, <1.17,1.455,12.98>, 55)
SuitRoom()
