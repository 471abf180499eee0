/* bake
scene300
scene300_geigercounter  on scene300  Counter=3
*/
// Screen 300: out on the grating. A desk in its niche (322); the walkway leads on past containers (302).
#declare FineBars = 10.4;
#include "walkway.inc"
View(<.42,1.60,.35>, <-.78,.92,5>, 68)
Walkway() Photos()
TorchLight(<-1.3,.35,4.7>, 1.35)
#if (LampOn) // from the showers behind, on the post beside us
 light_source { <.2,2.0,.1>, rgb <.95,.88,.70>*.65 shadowless spotlight point_at <-1.12,1.1,1.64> radius 12 falloff 26 fade_distance 1.5 fade_power 2 }
#end
ShaftAir() AirGlow(LampAt+y*.3, .45, Warm*.2) Neglect(.6, 1)
LightPool(LampAt, 1.3, <1.7,1.35,.95>, <.85,.95,1.1>)
Hotspot("scene300to322", object { FieldDesk transform DeskAt })
HotspotShape("scene300to302", array[4] { <-.85,0,3.6>, <.9,0,3.6>, <1.0,2.0,7>, <-.85,2.0,7> })
HotspotGrown("scene300Coat", object { MajorsCoat transform CoatAtPeg }, .005)
HotspotGrown("scene300Boats", object { MajorsFleet translate <-2.92,1.62,5.78> }, .01)
HotspotGrown("scene300Chair", object { AnyChair(WalkOlive, 0) rotate z*90 rotate y*-62 translate <-1.5,.02,3.6> }, 0)
