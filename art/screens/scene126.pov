/* bake
scene126
scene126_fuseboxopen  on scene126  BoxOpen=1
*/
// Screen 126: the dark hallway. A slab hangs on a table, books and a jack; beneath it one gets to the end (127).
#include "kit.inc"
#include "items/electric.inc"
#include "dark_hall.inc"
View(<.22,1.42,.1>, <-.10,1.15,5>, 70)
DarkHall()
StickLight(<-.30,.78,2.35>, .95, <.95,2.25,1.2>)
#declare LampColor = <1,.50,.20>; Shine(<.2,1.9,7.0>, .9, .9) // they also reach the end, over the broken ceiling
HotspotShape("scene126Rubble", array[6] { <-1.0,2.5,2.4>, <1.0,2.5,2.4>, <1.0,0,2.9>, <.1,0,2.9>, <.1,1.5,2.9>, <-1.0,2.1,2.7> })
HotspotShape("scene126to127", array[5] { <-1.05,2.1,2.7>, <.1,1.5,2.9>, <.1,0,2.9>, <-.1,0,1.9>, <-1.05,0,1.9> })
Hotspot("scene126Jack", object { Jacked translate <.16,0,3.0> })
