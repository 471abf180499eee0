/* bake
scene213
scene213_sugar   on scene213  SugarBag=1
*/
// Screen 213: more jars, and sugar among them; the curtain leads to the barrels (214).
#include "chemical_store.inc"
View(<-.10,1.45,2.05>, <-.10,1.30,4.4>, 74)
JarRoom()
Hotspot("scene213Shelves", object { SugarShelf transform SugarShelfAt })
HotspotGrown("scene213Sugar", object { SugarThing }, .01)
Hotspot("scene213to214", box { <0,0,0>, <CurtainW,CurtainH,.02> transform CurtainAt })
