/* bake
scene360
scene360_lighton  on scene360  lamp tube *.7
*/
// Screen 360: aprons and gloves of lead, and a label (361).
#include "last_way.inc"
#include "last_bay_near.inc"
View(<1.00,1.38,2.25>, <2.20,1.10,4.6>, 73)
Neglect(.65, 1.3) AirGlow(LastCageAt-z*.08, .5, Warm*.2) LightPool(<2.1,1.3,4.4>, 1.3, <1.1,1.06,1>, <.74,.78,.82>)
LastCorridor(.45) LastTube(.45)
#declare LampColor = <.6,.82,1>; Gleam(<.9,1.3,3.0>, <2.0,.4,4.3>, .6, 34)
// on the curtain, so that one sees where the way goes on
#if (LampOn) light_source { <.35,1.9,5.0>, rgb <.55,.75,1>*1.1 fade_distance .9 fade_power 2 shadowless } #end
HotspotShape("scene360Gloves", array[4] { <1.32,.50,4.19>, <3.06,.50,4.16>, <2.90,.50,4.74>, <1.44,.50,4.84> }) // on the bench, not below it
HotspotGrown("scene360to361", box { <-.18,-.23,0>, <.18,.23,.008> transform LastLabelAt1 }, .015)
Hotspot("scene360Coats", box { <2.95,.85,3.3>, <3.1,1.95,4.45> })
HotspotArea("scene360Masks", <2.24,1.45,4.45>, <2.74,1.82,4.60>)
