/* bake
scene359
*/
// Screen 359: the curtain of lead. Somebody went through in a hurry.
#include "last_way.inc"
View(<.30,1.32,3.05>, <-.02,1.06,6.4>, 69)
Neglect(.7, .8) AirBeam(<.25,2.3,7.6>, <.05,0,5.2>, 24, <1,.68,.28>*.6) AirGlow(<-1.08,1.52,5.91>, .2, Red*.4)
LastCorridor(.3) LastTube(.10)
#declare LampColor = <.55,.80,1>; Gleam(<.9,2.4,5.4>, <-.8,1.2,6.0>, 1.15, 62)
#if (LampOn) light_source { <-1.02,1.54,5.9>, rgb Red*1.6 shadowless fade_distance .22 fade_power 2 } // of the counter's lamp
 light_source { <.25,.9,5.5>, rgb <1,.66,.26>*.7 shadowless fade_distance .7 fade_power 2 } #end // what the floor gives back
HotspotArea("scene359to364", <-.85,.15,6.3>, <.95,2.25,6.4>)
HotspotArea("scene359Counter", <-LastHalf,1.12,5.54>, <-LastHalf+.16,1.62,6.02>)
HotspotArea("scene359Notice", <-LastHalf,1.38,5.12>, <-LastHalf+.02,1.72,5.42>)
