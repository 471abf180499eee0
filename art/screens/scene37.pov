/* bake
scene37
scene37_trianglekey   on scene37  Key=1
scene37_drawer        on scene37  Drawer=1
scene37_closetopen    on scene37  Wardrobe=1
scene37_drawer_shaded on scene37_closetopen  Drawer=1
scene37_clothes1_1    on scene37_closetopen  Jacket=0
scene37_clothes1_2    on scene37_closetopen  Jacket=1
scene37_clothes2_1    on scene37_clothes1_1  Cardigan=0
scene37_clothes2_2    on scene37_closetopen  Cardigan=1
scene37_light1        on scene37  lamp lamp  *.5
scene37_light2        on scene37  lamp stove
*/
// Screen 37: the cabin as one enters it. A key hangs over the bed (38); ahead wardrobe and desk (39).
#include "cabin.inc"
#include "cabin_things.inc"
View(<.02,1.52,-1.82>, <-.02,1.14,1.9>, 78)
Cabin()
union { // the key's board is held by screws
 object { KeyShape }
 #for (I,0,3) object { Screw(.006) translate <(mod(I,2)-.5)*.29,-.175+int(I/2)*.305,-.008> } #end translate KeyAt }
object { Ledge } object { LeftOnDesk } object { CapAndScarf } object { WardrobeTrim }
Neglect(.5, 1) LightPool(<.1,1.1,1.2>, 1.9, <1.06,1.03,1>, <.62,.66,.78>) AirGlow(<-1.97,1.455,1.825>, .14, <1,.55,.2>*.3)
HotspotGrown("scene37to38", union { object { KeyThing } object { KeyBoard } }, .015)
Hotspot("scene37to39", union { object { WardrobeThing } object { DeskTop transform DeskAt } })
HotspotArea("scene37Stove", StoveAt-<.26,0,.05>, StoveAt+<.30,1.05,.05>) // and the kettle on it
Hotspot("scene37Bed", object { Bedside })
