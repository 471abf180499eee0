/* bake
scene303
scene303_geigercounter_2   on scene303  Counter=1
scene303_geigercounter_1   on scene303_geigercounter_2  Counter=3
*/
// Screen 303: the torn end. A counter hangs over the void and has not come to rest.
#include "walkway.inc"
View(<.30,1.22,9.80>, <.60,.66,11.2>, 70)
Walkway()
#declare TorchSide = -.2; #declare TorchDust = 0;
#declare TorchBeam = 46;
TorchLight(<.52,.22,11.35>, 1.5)
ShaftAir() Neglect(.4, .6) Focus(.2, 14.5)
HotspotArea("scene303Destruction", <-.9,-1,11.6>, <1.2,.6,11.6>)
HotspotGrown("scene303GeigerCounter", box { <-.09,-.19,-.06>, <.12,StrapLong*.6,.06> rotate y*24 translate HookAt-y*StrapLong }, .01)
Hotspot("scene303Hook", sphere { HookAt, .01 })
HotspotArea("scene303Across", FarDoorAt+<-2,-.2,0>, FarDoorAt+<2,2.5,0>)
