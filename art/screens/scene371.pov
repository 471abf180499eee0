/* bake
scene371_closed
scene371_open           Bin=1
scene371_paper          on scene371_open  BinHolds=1
*/
// Screen 371: the bin of blueprints and the lock on its lid (315).
#include "great_lab_near.inc"
View(Placed(<.52,1.72,-1.75>, CornerAt), Placed(<.50,.70,-.28>, CornerAt), 60)
GreatLab() CornerFinery()
CornerLight(.9)
#if (Burns(1)) light_source { Placed(<-.5,2.0,-1.6>, CornerAt), rgb LampColor*.3 Wide(x*.2, z*.2, 4, 4) fade_distance 1.2 fade_power 2 } #end
Hotspot("scene371to315", object { BinLid transform BinLidAt transform CornerAt })
HotspotGrown("scene371Paper", object { BinSheet transform CornerAt }, .01)
