/* bake
scene388
scene388_open  Open=1
scene388_fe    on scene388_open  Held=1
scene388_fire  on scene388  lamp fire *.62
*/
// Screen 388: the box. Its front is a lattice full of bars (295); in it hangs an extinguisher.
#include "burning_ring.inc"
View(Placed(<.28,.03,-1.85>,BoxAt), Placed(<.03,.02,0>,BoxAt), 62)
BurningRing(5, 21) PearlLight(1.0) BurningLight(5.2) DimLight(.10)
Hotspot("scene388to295", object { FireBoxThing })
HotspotGrown("scene388FireExtinguisher", object { ExtinguisherThing transform BoxAt }, .02)
ShowLattice()
