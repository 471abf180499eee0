/* bake
scene377
*/
// Screen 377: the window, from the monitors. No way leads here.
#include "console_post.inc"
View(<2.0,1.35,5.0>, <-.8,1.35,6.4>, 66)
PostHall() PostLamps()
