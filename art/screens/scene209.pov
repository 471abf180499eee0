/* bake
scene209
scene209_slide    on scene209  Slide=1
scene209_sugar    on scene209  SugarBag=1
scene209_light1   on scene209  lamp desk *.5
*/
// Screen 209: as one enters: the desk (211), the shelf with the curtain beside it (213), and a wall of jars.
#include "chemical_store.inc"
View(<.62,1.50,-.30>, <-.12,1.10,4.4>, 74)
Neglect(.45, 1) LightPool(<-1.4,1,2.6>, 1.3, <1.9,1.45,1>, <.95,1.02,1.05>) AirGlow(<-.8,1.2,4.1>, 1.1, <.05,.09,.07>)
JarRoom()
Hotspot("scene209Shelf1", object { JarWall transform JarWallAt })
Hotspot("scene209to211", box { <0,0,0>, <1.5,1.30,.72> transform DeskAt })
Hotspot("scene209to213", union { box { <0,.2,-.3>, <1.6,1.9,0> transform SugarShelfAt } box { <0,0,0>, <CurtainW,CurtainH,.02> transform CurtainAt } })
