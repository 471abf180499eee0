/* bake
scene358
scene358_light_on  on scene358  lamp tube
*/
// Screen 358: lead on the walls, a tube that stutters, and a curtain with light behind it (359). On the right a bay (360).
#include "last_way.inc"
View(<-.62,1.50,-.75>, <.42,1.08,4.6>, 70)
Neglect(.5, 1)
LastCorridor(.8) LastTube(1.2)
HotspotArea("scene358to359", <-.9,.3,6.3>, <.95,2.3,6.4>)
HotspotArea("scene358to360", <1.30,.35,4.5>, <2.6,2.2,4.6>)
Hotspot("scene358Barrels", box { <-1.18,0,1.8>, <-.60,.90,3.15> })
HotspotArea("scene358Window", <LastHalf-.05,.98,.96>, <LastHalf,1.92,2.06>)
