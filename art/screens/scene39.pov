/* bake
scene39_closed
scene39_open          Wardrobe=1
scene39_clothes1_1    on scene39_open  Jacket=0
scene39_clothes1_2    on scene39_open  Jacket=1
scene39_clothes2_1    on scene39_open  Cardigan=0
scene39_clothes2_2    on scene39_open  Cardigan=1
scene39_draweropen    on scene39_closed  Drawer=1
scene39_draweropen_shaded on scene39_open  Drawer=1
*/
// Screen 39: before the wardrobe (41) and the desk (42).
#include "cabin.inc"
View(<.42,1.5,-1.35>, <.40,1.08,1.9>, 62)
Cabin()
Hotspot("scene39to41", object { WardrobeThing })
HotspotGrown("scene39to42", union { object { DeskTop transform DeskAt } object { OnDesk } }, .005)
