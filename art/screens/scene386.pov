/* bake
scene386
scene386_text_*              on scene386  Words=1
scene386_open                on scene386  Open=1
scene386_fe                  on scene386  Open=1 Held=1
scene386_fire                on scene386  lamp fire
scene386_anomalyanim__sheet  on scene386  lamp torn bare  sprite 36 380x420  Time=0..0.97222
scene386_fireanim__sheet     on scene386  lamp flames bare  sprite 36 108x224  Blaze=1 Time=0..0.97222
*/
// Screen 386, the first after the calamity. In the torn wall stands a light (390); round the bend something burns (387).
#ifndef (Words) #declare Words = 0; #end // stand on the sign
#ifndef (Blaze) #declare Blaze = 0; #end // only the fire round the bend
#include "pipe_marks.inc"
#include "burning_ring_near.inc"
#include "torn_wall.inc"
View(RingPlace(<1.35,1.45,2.0>), RingPlace(<-1.15,1.40,6.0>), 80)
AirGlow(TearPoint(.1,.2,.25), 1.0, <.020,.014,.040>)
#if (Bare) #if (Blaze) FarBlaze() #else TearGlow() #end
#else
BurningRing(-2, 21) BoxFromAfar()
TearWreck()
RipLight(25) TearHalo(.18)
TearFireLight(1.5)
BurningLightAt(13.4, 3.0)
BurntTrim(2, 21)
#declare RingBicycle = object { RingBicycle no_shadow } // the low fire would throw it far along the wall, where it looked like a hole
RingLeavings()
DimLight(.07)
BurntSign(Words)
#end
#declare TearSheet = object { RingSheet(3.0, 5.6, 135, 205, 0) }
Hotspot("scene386_anomalyanim__sheet", object { RingSheet(2.2, 6.3, 105, 205, 0) })
WriteBox("scene386_fireanim__sheet", .447, .42, .503, .607)
Hotspot("scene386to390", object { TearSheet })
HotspotArea("scene386to387", RingPlace(<-2.1,0,9>), RingPlace(<1.9,2.9,9.1>))
ShowLattice()
Hotspot("scene386Bicycle", object { RingBicycle })
