/* bake
scene277_rebar_lowered
scene277_jack_lowered   on scene277_rebar_lowered  RibJack=1
scene277_rebar_raised   BarsUp=1 RibJack=1
*/
// Screen 277: bars hang in the way to the soldiers (287), until the jack lifts them.
#include "barracks.inc"
// Against the light behind them the bars are dark; and their beam is whole
#declare RebarRust = texture { pigment { bozo turbulence .8 octaves 5 scale <.10,.22,.10> color_map { [.2 rgb <.020,.014,.012>] [.6 rgb <.055,.028,.016>] [.9 rgb <.13,.055,.022>] } } normal { bumps .3 scale .012 } finish { diffuse .8 specular .03 roughness .1 } }
#declare BarsBeam = union { #local BreakDepth = .10; #local Rods = 0; FallenPiece(1.85, .20, .40, 9, transform { rotate <4,0,-.6> translate y*.76 }, WetCast, WetCast) }
View(<1.62,1.42,8.65>, <1.74,1.02,11.5>, 60)
DarkSection() Barracks()
TorchLight(<1.75,.95,11.6>, 1.8)
#if (LampOn) // what the passage and the room behind it give back
 light_source { <1.6,2.1,14.1>, rgb <1,.70,.38>*.85 shadowless fade_distance 1.5 fade_power 2 }
 light_source { <1.25,2.2,18.6>, rgb <1,.62,.30>*1.5 shadowless fade_distance 2.4 fade_power 2 }
#end
NightFill(<1.7,2.3,10.2>, 1.7, 1.5)
Neglect(.7, 1) LightPool(<1.75,1.1,12.6>, 2.4, <1.7,1.42,1.12>, <.80,.98,1.2>) AirGlow(<1.45,1.3,17.2>, 1.7, <.12,.068,.027>)
HotspotArea("scene277to287", <.80,.1,11.4>, <2.64,2.5,11.5>)
