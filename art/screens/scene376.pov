/* bake
scene376
*/
// Screen 376: her telephone. No way leads here.
#include "console_post.inc"
View(<.64,.86,4.74>, <.66,.715,6.3>, 58.5)
PostHall() PostLamps() PostCandle(1.2)
