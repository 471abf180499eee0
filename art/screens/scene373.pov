/* bake
scene373
*/
// Screen 373: the bulkhead before the bridge, and a sign that is lit as long as nobody wears the suit (374).
#include "last_corridor.inc"
View(<.58,1.50,9.25>, <.62,1.46,13>, 55)
#declare RedPower = 1.9; #declare RedReach = .20; #declare RedFall = 5; // round, and no farther than an arm
SuitRoom() LastSignWords()
#if (LampOn) light_source { <2.0,2.52,LastZ-.55>, rgb <1,.88,.66>*.34 shadowless fade_distance .7 fade_power 2 } // the lamps' cones end softly
 light_source { <1.22,2.05,LastZ-.75>, rgb <1,.90,.74>*.30 shadowless fade_distance .6 fade_power 2 } #end
HotspotArea("scene373Door", <-.72,.1,12.9>, <.72,2.15,13>)
Hotspot("scene373to374", object { LastSign })
