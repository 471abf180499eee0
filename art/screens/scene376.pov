/* bake
scene376
*/
// Screen 376: her telephone. No way leads here.
#include "console_post.inc"
View(<.15,1.12,5.15>, <.42,.62,6.2>, 52)
PostHall() PostLamps()
