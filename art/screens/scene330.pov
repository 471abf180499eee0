/* bake
folder scenes/scene330_assets
scene330
*/
// Screen 330: the map, as large as the picture; the game lays the sheets on it.
#include "kit.inc"
#include "lab_map.inc"
#include "lab_inlays.inc"
View(<.5,.3125,-20>, <.5,.3125,0>, 2*degrees(atan2(.5,20)))
LightPool(<.5,.35,0>, .36, <1.2,1.1,.98>, <.36,.38,.50>)
object { LabMap } object { MapFinePrint }
#for (I,0,1) sphere { <.018+I*.964,.607,0>, .008 scale <1,1,.6> translate -z*.002 texture { Brass } } #end
union { Block(<-.01,-.01,-.02>, <.012,.64,0>, .005) Block(<.988,-.01,-.02>, <1.01,.64,0>, .005) VarnishedUp(<.30,.18,.08>) }
#if (LampOn) light_source { <.36,.80,-.50>, rgb <1,.90,.72>*1.35 Wide(x*.12, y*.12, 4, 4) fade_distance .75 fade_power 2 } #end
#if (LampOn) light_source { <1.5,.1,-1>, rgb <.80,.74,1>*.2 shadowless } #end
HotspotFlat("scene330Map", <0,.125,0>, <1,.625,0>)
