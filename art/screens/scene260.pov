/* bake
scene260
scene260_door_open  on scene260  CellarOpen=1
scene260_sign_*  on scene260  Named=1
scene260_light1  on scene260  lamp stairs
scene260_light2  on scene260  lamp top
*/
// Screen 260: behind the gate the stairs go down to the ward (263), and on to the basement (261).
#include "stair_fittings.inc"
#include "ward_door_near.inc"
View(<.38,1.45,-1.05>, <.0,-.72,3.2>, 66)
Neglect(.7, 1) LightPool(<-.6,Half+.9,3.4>, 2.4, <1.1,.95,.95>, <.55,.68,.95>) AirGlow(<-1.76,Half+2.2,3.75>, .4, <.45,.27,.1>)
CellarStairs() StairFittings()
StairTube() DeepTube() KeypadLamp() CoatLamp() Called("top") LandingLamp()
// The pipes that go down lie in the lintel's shadow, and in a faint light of their own
box { <.25,Half+1.5,4.93>, <.41,Half+2.2,4.935> no_image no_reflection no_radiosity }
#if (LampOn)
 light_source {
  <.90,Half+1.6,4.62>, rgb <.55,.88,.80>*.65
  spotlight point_at <.32,Half+1.5,5.2> radius 12 falloff 42 shadowless fade_distance 1 fade_power 2
 }
#end
Hotspot("scene260Wheelchair", box { <-.30,.03,1.55>, <.30,1.02,2.3> transform RampAt })
HotspotArea("scene260to263", <-1.75,Half,EndZ>, <-.05,Half+2.2,EndZ+.01>)
HotspotArea("scene260to261", <DownX0,Half,EndZ>, <DownX1,Half+2.2,EndZ+.01>)
HotspotArea("scene260Board", <1.88,Half+1.29,3.35>, <1.9,Half+1.97,4.36>)
