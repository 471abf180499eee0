/* bake
scene377
*/
// Screen 377: her log at the window. No way leads here.
#include "console_post.inc"
#include "supper_near.inc"
View(<1.70,1.22,4.90>, <1.66,1.075,6.3>, 60)
PostHall() object { SoupBowl } PostLamps()
#if (LampOn) light_source { <.75,1.25,5.75>, rgb <1,.58,.24>*1.1 Wide(x*.1, y*.1, 3, 3) fade_distance .5 fade_power 2 } #end // her candle
