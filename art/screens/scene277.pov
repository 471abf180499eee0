/* bake
scene277_rebar_lowered
scene277_jack_lowered   on scene277_rebar_lowered  RibJack=1
scene277_rebar_raised   BarsUp=1 RibJack=1
*/
// Screen 277: bars hang in the way to the soldiers (287), until the jack lifts them.
#include "barracks.inc"
View(<1.62,1.42,8.65>, <1.74,.98,11.5>, 68)
DarkSection() Barracks()
TorchLight(<1.75,.95,11.6>, 2.1)
#if (LampOn) // what the passage and the room behind it give back
 light_source { <1.45,2.0,15.5>, rgb TorchWhite*.85 fade_distance 2.2 fade_power 2 }
 light_source { <1.25,2.3,21.7>, rgb TorchWhite*1.5 fade_distance 2.2 fade_power 2 }
#end
NightFill(<1.7,2.3,10.2>, 1.7, 1.5)
HotspotArea("scene277to287", <.80,.1,11.4>, <2.64,2.5,11.5>)
