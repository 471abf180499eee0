/* bake
scene375
*/
// Screen 375: her bed on the floor. No way leads here.
#include "console_post.inc"
View(<-.86,1.24,2.52>, <-2.02,.17,4.58>, 62)
PostHall() PostLamps()
