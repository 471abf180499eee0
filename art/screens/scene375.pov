/* bake
scene375
*/
// Screen 375: her bed on the floor. No way leads here.
#include "console_post.inc"
View(<-.2,1.25,3.3>, <-2.2,.15,4.5>, 58)
PostHall() PostLamps()
