/* bake
scene382
*/
// Screen 382: what lies before the monitors. No way leads here.
#include "kit.inc"
#include "handwriting.inc"
#include "console_post.inc"
View(<-.12,1.18,.98>, <1.20,.66,3.40>, 58)
#include "living_monitor_afar.inc"
PostHall() PostLamps() PostLampGleam(1.5)
