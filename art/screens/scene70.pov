/* bake
scene70
scene70_boxopen        on scene70  BoxOpen=1
scene70_faucethandlebox  on scene70_boxopen  InBox=1
scene70_scraped        on scene70  Scraped=1
scene70_faucethandle   on scene70  Handle=1
scene70_draweropen     on scene70  SinkOpen=1
scene70_pipe           on scene70_draweropen  Trap=1
scene70_water          on scene70_draweropen  Spilt=1
scene70_key            on scene70_water  DrainKey=2
scene70_light1         on scene70  lamp lamp  *.3
*/
// Screen 70: the kitchenette. The colour box (71), the plastered wall (72), the sink (73).
#include "kitchenette_near.inc"
#declare PlasterGrain = .0036;
#include "plaster_near.inc"
#include "colour_box_near.inc"
View(<1.22,1.47,.12>, <1.22,1.12,3.2>, 74)
Neglect(.5, .9) LightPool(<1.2,1.4,2.9>, 1.9, <1.08,1.03,.94>, <.62,.68,.80>) AirGlow(<1.25,1.98,1.75>, .4, Warm*.12)
KitchenetteNear()
object { LidPainting translate -y*LidHigh.y rotate x*148*BoxOpen translate y*LidHigh.y transform BoxAt }
Hotspot("scene70Cabinet1", object { Cupboard1 })
Hotspot("scene70Cabinet2", object { Cupboard2 })
Hotspot("scene70Cabinet3", object { Cupboard3 })
HotspotGrown("scene70to71", object { ColourCase transform BoxAt }, .005)
HotspotArea("scene70to72", PatchLow-<.02,.02,.01>, PatchHigh+<.02,.02,0>)
Hotspot("scene70to73", union { object { SinkCase } object { Sink } object { Tap } })
LidPlaces("scene70", BoxAt)
Hotspot("scene70Fridge", object { Fridge })
HotspotArea("scene70Drawers", <2.03,.11,2.58>, <2.63,.85,2.60>)
