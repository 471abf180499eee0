/* bake
scene373
*/
// Screen 373: the bulkhead before the bridge, and a sign that is lit as long as nobody wears the suit (374).
#include "last_corridor.inc"
View(<.58,1.50,9.25>, <.62,1.46,13>, 55)
// The coat hangs a little turned, towards whoever comes in
#declare LastLeft = union { object { HungCoat(1.10, 1) CoatStuff(<.60,.60,.55>) rotate y*15 translate <2.02,1.97,LastZ-.085> }
 #for (I,0,2) cylinder { <1.66+I*.36,1.90,LastZ>, <1.66+I*.36,1.93,LastZ-.10>, .011 texture { Brass } } #end
 #for (S,-1,1,2) object { LastShoe scale 1.15 rotate y*S*5 translate <2.02+S*.062,.015,LastZ-.32> } #end }
SuitRoom() LastSignWords()
#if (LampOn) light_source { <2.0,2.52,LastZ-.55>, rgb <1,.88,.66>*.34 shadowless fade_distance .7 fade_power 2 } #end // the lamp's cone ends softly
HotspotArea("scene373Door", <-.72,.1,12.9>, <.72,2.15,13>)
Hotspot("scene373to374", object { LastSign })
