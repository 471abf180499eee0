/* bake
scene157
*/
// Screen 157: bay 2.
#declare OilPools = 1;
#include "bays_near.inc"
#include "oil_sheen.inc"
#declare Tarmac = texture { SplitTarmac }
View(BayAt[2]+<.55,1.6,-.85>, BayAt[2]+<1.75,.22,2.35>, 62)
Neglect(.7, 1) LightPool(BayAt[2]+<1.0,.5,3.3>, 1.9, <1.10,1.04,.96>, <.76,.80,.85>)
AirGlow(NeckLampAt(2)-y*.05, .22, <.30,.19,.08>)
Bays() BayPool(2)
Sheen(BayAt[2]+<.24,.0050,1.57>, .062, .012, 14) Sheen(BayAt[2]+<.26,.0052,1.52>, .034, .006, 14)
#declare LampColor = <.42,.66,1>; Shine(BayAt[2]+<4.3,2.3,1.0>, 1.5, 1.8) // the cavern's cold light finds the barrel
#if (LampOn) // and falls down the rock, over its ledges
 light_source { <5.7,4.8,12.4>, rgb LampColor*2.2 spotlight point_at <6.7,.6,12.3> radius 18 falloff 46 shadowless fade_distance 2.5 fade_power 2 }
#end
