/* bake
scene213
scene213_sugar   on scene213  SugarBag=1
*/
// Screen 213: more jars, and sugar among them; the curtain leads to the barrels (214).
#include "chemical_store.inc"
View(<.62,1.58,1.85>, <-.22,1.32,4.4>, 70)
StoreMood(<-.8,1.3,4.2>, 1.15, 1) AirGlow(<-.8,1.2,4.1>, 1.1, <.04,.07,.05>)
JarRoom()
#declare LampColor = <1,.70,.38>; Gleam(<-1.4,2.2,2.6>, <-.3,1.3,4.3>, 1.1, 42)
Hotspot("scene213Shelves", object { SugarShelf transform SugarShelfAt })
HotspotGrown("scene213Sugar", object { SugarThing }, .042)
Hotspot("scene213to214", box { <0,0,0>, <CurtainW,CurtainH,.02> transform CurtainAt })
