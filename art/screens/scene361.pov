/* bake
scene361_off
scene361_on  on scene361_off  lamp tube
*/
// Screen 361: the label of what lies behind in the locker's lock.
#include "last_corridor.inc"
View(<1.93,1.46,3.86>, <2.02,1.46,4.58>, 60)
LastCorridor() LastTube(2.2)
