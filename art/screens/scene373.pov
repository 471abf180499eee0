/* bake
scene373
*/
// Screen 373: the bulkhead before the bridge, and a sign that is lit as long as nobody wears the suit (374).
#include "last_corridor.inc"
View(<.58,1.50,9.25>, <.62,1.46,13>, 55)
SuitRoom() LastSignWords()
#if (LampOn) light_source { <2.0,2.52,LastZ-.55>, rgb <1,.88,.66>*.34 shadowless fade_distance .7 fade_power 2 } #end // the lamp's cone ends softly
HotspotArea("scene373Door", <-.72,.1,12.9>, <.72,2.15,13>)
Hotspot("scene373to374", object { LastSign })
