/* bake
scene73_closed
scene73_open           SinkOpen=1
scene73_pipe           on scene73_open  Trap=1
scene73_water          on scene73_open  Spilt=1
scene73_key            on scene73_water  DrainKey=2
scene73_handle         on scene73_closed  Handle=1
*/
// Screen 73: the sink (75), the cupboard below it (74), and what stands beside it.
#include "kitchenette_near.inc"
View(<1.80,1.55,1.25>, <1.80,.80,2.95>, 59)
Neglect(.45, .6) LightPool(<1.6,1.0,2.9>, .85, <1.08,1.03,.94>, <.66,.72,.84>)
KitchenetteNear()
Hotspot("scene73Supplies", object { Supplies })
Hotspot("scene73to74", union { object { SinkCase } object { SinkDoors } })
HotspotGrown("scene73to75", union { object { Sink } object { Tap } }, .005)
HotspotArea("scene73Drawers", <2.03,.11,2.58>, <2.63,.85,2.60>)
