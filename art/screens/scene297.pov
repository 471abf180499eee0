/* bake
scene297
scene297_bin_open   on scene297  SuitLid=1
*/
// Screen 297: the showers. Past them a bin of suits (298) and the way to the walkway (300).
#include "waste_lab.inc"
#include "waste_bin_near.inc"
View(<2.05,1.38,5.35>, <2.12,1.02,10>, 64)
ShowerRoom() HazmatBin() object { BinWear transform SuitBinAt } WaitingClothes()
#declare TorchDust = 0;
TorchLight(<1.7,.9,9.3>, 1.6)
#if (LampOn) // the bin's lid is seen so much aslant that it would look olive
 light_source { <1.2,2.05,9.78>, rgb <1,.88,.66>*1.6 shadowless spotlight point_at <1.2,1,9.78> radius 18 falloff 37 fade_distance .8 fade_power 2 }
#end
#declare LampColor = TorchWhite; Gleam(<2.2,1.9,7.9>, <3.15,.1,9.7>, .75, 24)
NightFill(<3.15,1.5,10.2>, 1.6, 1.8)
Neglect(.6, 1) Haze(<.010,.020,.038>, 22)
Hotspot("scene297to298", object { SuitBin transform SuitBinAt })
HotspotArea("scene297to300", <2.55,0,10.4>, <3.75,2.12,10.45>)
Hotspot("scene297Shower", object { Block(<-.14,1.62,-.56>, <.14,2.38,0>, .01) transform PullShowerAt })
HotspotArea("scene297Suit", <2.42,0,9.05>, <3.92,.33,9.06>)
