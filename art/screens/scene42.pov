/* bake
scene42
scene42_drawer   on scene42         Drawer=1
scene42_nozzle   on scene42_drawer  Nozzle=1
*/
// Screen 42: at the desk. A letter lies on it (317), below is the drawer (43).
#include "cabin.inc"
View(<1.30,1.52,.30>, <1.40,.80,1.42>, 62) // past the wardrobe's doors, open or not
Cabin()
Hotspot("scene42to43", union { object { DrawerThing } object { DrawerBox translate <.30,.585,-.34> transform DeskAt } })
HotspotGrown("scene42to317", object { LetterThing }, .008)
