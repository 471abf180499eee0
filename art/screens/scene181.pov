/* bake
scene181
scene181_light_blink  on scene181  lamp blink *.6
scene181_light1       on scene181  lamp corner *.5
*/
// Screen 181: the way to the second laboratory (182), past the coats.
#include "lab_corridor.inc"
View(<-.6,1.5,-.2>, <.45,1.12,7>, 74)
LabMood(<.8,1.2,4.5>, 3)
AirGlow(<1.6,1.7,6.2>, 1.5, <.22,.05,.02>)
CoatsHall() Called("blink") LabTube(<.2,2.5,3.2>, z, .85)
#for (S,-1,1,2) object { Block(<-.04,-.07,-.035>, <.04,.04,.035>, .012) Enamelled(<.35,.38,.36>) no_shadow translate <.2,2.5,3.2+S*.59> } #end // hold the tube
#declare LampColor = <1,.28,.14>; Called("corner") Shine(<3.4,2.0,6.2>, 7, 1.3)
#if (LampOn) light_source { <1.28,1.55,7.05>, rgb <1,.28,.14>*.75 shadowless fade_distance .55 fade_power 2 } #end // the doorway's frame glows on the wall beside it
#declare LampColor = <.5,.78,1>; Shine(<-.5,2.2,1.6>, .3, 1.2)
Hotspot("scene181Coats", box { <1.1,.65,1.2>, <1.5,1.85,4.75> })
HotspotArea("scene181to182", <-.6,0,5>, <1.6,2.4,7.3>)
HotspotArea("scene181Board", <-1.5,1.37,2.17>, <-1.47,2.03,3.03>)
HotspotArea("scene181Lockers", <-1.5,0,3.88>, <-.92,1.85,5.62>)
HotspotArea("scene181Bag", <1.28,1.12,2.27>, <1.44,1.72,2.63>)
HotspotShape("scene181Boots", array[4] { <1.16,.05,4.7>, <1.49,.42,4.7>, <1.49,.42,1.2>, <1.16,.05,1.2> })
