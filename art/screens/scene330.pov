/* bake
folder scenes/scene330_assets
scene330
*/
// Screen 330: the map, as large as the picture; the game lays the sheets on it.
#include "kit.inc"
#include "lab_map.inc"
View(<.5,.3125,-20>, <.5,.3125,0>, 2*degrees(atan2(.5,20)))
object { LabMap }
#for (I,0,1) sphere { <.018+I*.964,.607,0>, .008 scale <1,1,.6> translate -z*.002 texture { Brass } } #end
#if (LampOn) light_source { <-.6,1.6,-2.4>, rgb <1,.97,.92>*.95 Wide(x*.3, y*.3, 4, 4) } #end
#if (LampOn) light_source { <1.5,.3,-2>, rgb <1,.80,.78>*.16 shadowless } #end
HotspotFlat("scene330Map", <0,.125,0>, <1,.625,0>)
