/* bake
scene277_rebar_lowered
scene277_jack_lowered   on scene277_rebar_lowered  RibJack=1
scene277_rebar_raised   BarsUp=1 RibJack=1
*/
// Screen 277: bars hang in the way to the soldiers (287), until the jack lifts them.
#include "barracks.inc"
#include "barracks_near.inc"
#include "dark_section_hall.inc"
View(<1.62,1.42,8.65>, <1.74,1.02,11.5>, 60)
DarkSection() Barracks() object { PassageThings }
object { SoldiersGate }
object { SoldiersSill }
TorchLight(<1.75,.95,11.6>, 1.8)
#if (LampOn) // what the passage and the room behind it give back
 light_source { <1.6,2.1,14.1>, rgb <1,.70,.38>*.85 shadowless fade_distance 1.5 fade_power 2 }
 light_source { <1.25,2.2,18.2>, rgb <.36,.62,1>*1.5 shadowless fade_distance 2.4 fade_power 2 }
#end
NightFill(<1.7,2.3,10.2>, 1.7, 1.5)
Neglect(.7, 1) LightPool(<1.75,.85,11.9>, 1.5, <1.6,1.34,1.06>, <.66,.82,1.05>)
HotspotArea("scene277to287", <.80,.1,11.4>, <2.64,2.5,11.5>)
