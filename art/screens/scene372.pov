/* bake
scene372
*/
// Screen 372: the label of what lies in front in the locker's lock.
#include "last_corridor.inc"
View(<1.30,1.48,12.24>, <1.22,1.49,12.98>, 60)
SuitRoom()
