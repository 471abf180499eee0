/* bake
scene373
*/
// Screen 373: the bulkhead before the bridge, and a sign that is lit as long as nobody wears the suit (374).
#include "last_corridor.inc"
View(<.58,1.50,9.25>, <.62,1.46,13>, 55)
SuitRoom() LastSignWords()
HotspotArea("scene373Door", <-.72,.1,12.9>, <.72,2.15,13>)
Hotspot("scene373to374", object { LastSign })
