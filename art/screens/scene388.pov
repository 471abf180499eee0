/* bake
scene388_closed_off
scene388_open_off  Open=1
scene388_fe_off    on scene388_open_off  Held=1
scene388_closed_on on scene388_closed_off  lamp fire *1.6
scene388_open_on   on scene388_open_off  lamp fire *1.6
scene388_fe_on     on scene388_fe_off  lamp fire *1.6
*/
// Screen 388: the box. Its front is a lattice full of bars (295); in it hangs an extinguisher.
#include "burning_ring.inc"
View(Placed(<.28,.03,-1.85>,BoxAt), Placed(<.03,.02,0>,BoxAt), 62)
BurningRing(5, 21) PearlLight(1.0) BurningLight(2) DimLight(.10)
Hotspot("scene388to295", object { FireBoxThing })
HotspotGrown("scene388FireExtinguisher", object { ExtinguisherThing transform BoxAt }, .02)
ShowLattice()
