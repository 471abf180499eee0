/* bake
scene74                SinkOpen=1
scene74_pipe           on scene74  Trap=1
scene74_water          on scene74  Spilt=1
scene74_key            on scene74_water  DrainKey=2
*/
// Screen 74: under the sink.
#include "kitchenette_near.inc"
View(<1.60,.66,1.94>, <1.60,.42,2.9>, 58)
Neglect(.5, .3) LightPool(<1.66,.52,2.9>, .34, <1.12,1.04,.92>, <.58,.68,.84>)
KitchenetteNear()
#declare LampColor = <1,.90,.72>; Shine(<1.42,.74,2.45>, .85, .5)
Hotspot("scene74Background", object { SinkCase })
HotspotGrown("scene74Pipe", object { TrapThing }, .02)
HotspotGrown("scene74Key", object { KeyOnShelf }, .02)
