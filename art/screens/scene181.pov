/* bake
scene181
scene181_light_blink  on scene181  lamp blink
scene181_light1       on scene181  lamp corner *.5
*/
// Screen 181: the way to the second laboratory (182), past the coats.
#include "lab_corridor.inc"
View(<-.95,1.5,-.2>, <.55,1.12,7>, 74)
CoatsHall() BlinkingTube(<.2,2.7,3.2>, z, .7)
#declare LampColor = <1,.28,.14>; Called("corner") Shine(<3.4,2.0,6.2>, 2.6, 1.3)
#declare LampColor = <.5,.78,1>; Shine(<-.9,2.4,.3>, .5, 1.2)
Hotspot("scene181Coats", box { <1.1,.65,1.2>, <1.5,1.85,4.75> })
HotspotArea("scene181to182", <1.5,0,5>, <1.6,2.4,7.3>)
