/* bake
scene390
scene390_text_*              on scene390  Words=1
scene390_anomalyanim__sheet  on scene390  lamp torn bare  sprite 20 640x560  Time=0..0.95
*/
// Screen 390: what stands behind the torn wall.
#ifndef (Words) #declare Words = 0; #end // stand on the sign
#include "burning_ring_near.inc"
// From near by the stones are black, and the fire shows in their cracks
#declare EmberCracks = function { pattern { crackle turbulence .35 octaves 3 scale .085 } }
#undef EmberGlow
#declare EmberGlow = function(x,y,z,heat) {
 min(.999,max(0,min(1.1,f_noise3d(x*3.5,y*3.5,z*3.5)*2.3-1.35+heat)*(2.6*pow(f_noise3d(x*9,y*9,z*9),1.6)*pow(max(0,1-6.5*EmberCracks(x,y,z)),1.5)
  +.08*f_noise3d(x*40,y*40,z*40))))
}
#declare Smoulder = Ember(.72)
View(RingPlace(<1.35,1.40,3.4>), TornAt-y*.95+x*.3+z*.45, 72)
#if (Bare) TearGlow()
#else
BurningRing(-2, 21)
TearWreck()
PearlLight(1.2)
TearFireLight(.9)
BurningLightAt(13.4, 4.2)
BurntTrim(2, 17)
RingLeavings()
DimLight(.06)
BurntSign(Words)
#end
Hotspot("scene390_anomalyanim__sheet", object { RingSheet(2.6, 6.5, 110, 205, 0) })
Hotspot("scene390Rift", object { RingSheet(2.9, 6.3, 115, 205, 0) })
