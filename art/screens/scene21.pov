/* bake
scene21
scene21_rim      on scene21      Rim=1
scene21_screws   on scene21_rim  Screws=1
*/
// Screen 21: the wheel that somebody meant to mend.
#include "platform.inc"
#include "platform_near.inc"
#include "platform_dusk.inc"
View(Placed(<2.62,.78,.32>,TruckAt), Placed(<1.0,.36,1.15>,TruckAt), 70)
PlatformEnd()
union { // from so near the jack has its foot, and a lever in its pump
 object { Block(<-.13,0,-.10>, <.13,.022,.10>, .008) FinePaint(<.16,.03,.02>) }
 union { cylinder { <.10,.02,-.05>, <.10,.12,-.05>, .024 } cylinder { <.075,.115,-.05>, <.13,.135,-.05>, .017 } FinePaint(<.16,.03,.02>) }
 cylinder { <.09,.120,-.05>, <.52,.255,-.16>, .011 texture { Steel } }
 cylinder { <.42,.224,-.134>, <.53,.258,-.163>, .016 texture { BlackRubber } }
 translate <.86,0,1.72> transform TruckAt
}
#declare LampColor = <.3,.58,1>; Shine(Placed(<1.9,.9,-.5>,TruckAt), 1.1, 1.2)
Neglect(.6, .5) AirGlow(Placed(WorkLampAt,TruckAt), .25, Warm*.35) LightPool(Placed(<1.1,.5,1.2>,TruckAt), .7, <1.25,1.12,.95>, <.6,.75,1>)
HotspotGrown("scene21Rim", object { TruckRim transform TruckAt }, .01)
HotspotGrown("scene21Radio", box { <-.12,0,-.04>, <.12,.19,.04> transform RadioAt transform TruckAt }, .01)
