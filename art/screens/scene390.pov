/* bake
scene390
scene390_text_*              on scene390  Words=1
scene390_fire                on scene390  lamp fire
scene390_anomalyanim__sheet  on scene390  lamp torn bare  sprite 36 640x560  Time=0..0.97222
scene390_fireanim__sheet     on scene390  lamp flames bare  sprite 36 232x328  Blaze=1 Time=0..0.97222
*/
// Screen 390: what stands behind the torn wall.
#ifndef (Words) #declare Words = 0; #end // stand on the sign
#ifndef (Blaze) #declare Blaze = 0; #end // only the fire round the bend
#include "pipe_marks.inc"
#include "burning_ring_near.inc"
#include "torn_wall.inc"
View(RingPlace(<1.35,1.40,3.4>), TornAt-y*.95+x*.3+z*.45, 72)
AirGlow(TearPoint(.1,.2,.25), 1.0, <.020,.014,.040>)
#if (Bare) #if (Blaze) FarBlaze() #else TearGlow() #end
#else
BurningRing(-2, 21) BoxFromAfar()
TearWreck()
RipLight(18) TearHalo(.18)
TearFireLight(1.5)
BurningLightAt(13.4, 3.0)
BurntTrim(2, 21)
RingLeavings()
DimLight(.06)
BurntSign(Words)
#end
Hotspot("scene390_anomalyanim__sheet", object { RingSheet(2.6, 6.5, 110, 205, 0) })
WriteBox("scene390_fireanim__sheet", .744, .305, .865, .578)
WriteBox("scene390Rift", .057, 0, .617, .90)
WriteBox("scene390Tunnel", .77, .34, 1, .85)
