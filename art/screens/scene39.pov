/* bake
scene39_closed
scene39_open          Wardrobe=1
scene39_clothes1_1    on scene39_open  Jacket=0
scene39_clothes1_2    on scene39_open  Jacket=1
scene39_clothes2_1    on scene39_clothes1_1  Cardigan=0
scene39_clothes2_2    on scene39_open  Cardigan=1
scene39_draweropen    on scene39_closed  Drawer=1
scene39_draweropen_shaded on scene39_open  Drawer=1
*/
// Screen 39: before the wardrobe (41) and the desk (42).
#include "cabin.inc"
#include "cabin_things.inc"
View(<.42,1.5,-1.35>, <.40,1.08,1.9>, 62)
Cabin()
object { Ledge } object { LeftOnDesk } object { CapAndScarf } object { WardrobeTrim }
Neglect(.5, .8)
LightPool(<.55,1.2,1.6>, 1.25, <1.12,1.06,.98>, <.60,.66,.78>)
AirGlow(Placed(<1.02,1.17,.42>,DeskAt), .22, <1,.6,.25>*.25)
AirGlow(<-1.97,1.455,1.825>, .12, <1,.55,.2>*.3)
Hotspot("scene39to41", object { WardrobeThing })
HotspotGrown("scene39to42", union { object { DeskTop transform DeskAt } object { OnDesk } }, .005)
HotspotGrown("scene39Scarf", object { CapAndScarf }, .003)
Hotspot("scene39Luggage", box { <.04,.085,.13>, <1.08,.85,.5> transform WardrobeAt })
