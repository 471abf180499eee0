/* bake
scene69
scene69_sign_*         on scene69  HallSign=1
scene69_faucethandle   on scene69  Handle=1
scene69_draweropen     on scene69  SinkOpen=1
scene69_light1         on scene69  lamp lamp     *.3
scene69_light2         on scene69  lamp morning  *.5
scene69_light3         on scene69  lamp hall     *.4
*/
// Screen 69: a small hall off the corridor. Left the waiting room (64), right the kitchenette (70).
#include "kitchenette_near.inc"
View(<-.08,1.50,-2.85>, <-.05,1.27,0>, 79)
Neglect(.6, 1) LightPool(<1.1,1.2,1.6>, 2.0, <1.08,1.03,.94>, <.84,.90,.95>)
KitchenetteNear() Hall()
#declare LampColor = <.72,.90,.82>; Called("hall") Tube(<-1.2,2.45,-1.4>, .9, x, .62)
Hotspot("scene69to64", object { WaitingDoor })
HotspotArea("scene69to70", <.40,0,-.02>, <1.82,2.2,0>)
HotspotArea("scene69Coats", <-.72,.56,-.2>, <.30,1.10,-.15>)
HotspotGrown("scene69Switch", box { <-.70,.30,-.2>, <-.60,.46,-.15> }, .008)
Hotspot("scene69Train", object { Engine })
HotspotArea("scene69Boots", <-.50,0,-.34>, <-.01,.20,-.20>)
