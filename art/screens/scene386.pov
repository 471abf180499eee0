/* bake
scene386
scene386_text_*              on scene386  Words=1
scene386_open                on scene386  Open=1
scene386_fe                  on scene386  Open=1 Held=1
scene386_fire                on scene386  lamp fire *.62
scene386_anomalyanim__sheet  on scene386  lamp torn bare  sprite 20 380x420  Time=0..0.95
*/
// Screen 386, the first after the calamity. In the torn wall stands a light (390); round the bend something burns (387).
#ifndef (Words) #declare Words = 0; #end // stand on the sign
#include "burning_ring_near.inc"
#declare CableS = .5; // behind the eye: so near they looked like poles
View(RingPlace(<1.35,1.45,2.0>), RingPlace(<-1.15,1.40,6.0>), 80)
#if (Bare) TearGlow()
#else
BurningRing(-2, 21)
TearWreck()
PearlLight(1.5)
TearFireLight(.9)
BurningLightAt(13.4, 6.8)
BurntTrim(2, 17)
#declare RingBicycle = object { RingBicycle no_shadow } // the low fire would throw it far along the wall, where it looked like a hole
RingLeavings()
union { #for (I,0,1) object { RingSheet(8.55+I*.16, 8.6+I*.16, -32, 14.2, .05) } #end Matt(<.03,.032,.035>) } // this hoop still reaches the floor
DimLight(.07)
BurntSign(Words)
#end
#declare TearSheet = object { RingSheet(3.0, 5.6, 135, 205, 0) }
Hotspot("scene386_anomalyanim__sheet", object { RingSheet(2.2, 6.3, 105, 205, 0) })
Hotspot("scene386to390", object { TearSheet })
HotspotArea("scene386to387", RingPlace(<-2.1,0,9>), RingPlace(<1.9,2.9,9.1>))
ShowLattice()
Hotspot("scene386Bicycle", object { RingBicycle })
