/* bake
scene382
*/
// Screen 382: what lies before the monitors. No way leads here.
#include "console_post.inc"
View(<.2,1.3,3.0>, <1.5,.1,3.3>, 60)
PostHall() PostLamps()
