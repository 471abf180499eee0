/* bake
scene219
scene219_vanadium  on scene219  Powder=1
*/
// Screen 219: behind the disc lock: what should not be touched.
#include "chemical_store.inc"
View(<-.12,1.42,.06>, <-.06,1.10,2>, 72)
PoisonRoom()
PoisonLight(transform { translate 0 })
Hotspot("scene219Barrel", object { NamelessCanister })
Hotspot("scene219Shelf1", object { PoisonShelf1 transform PoisonShelf1At })
Hotspot("scene219Shelf2", object { PoisonShelf2 transform PoisonShelf2At })
HotspotGrown("scene219Vanadium", object { PowderThing }, .01)
