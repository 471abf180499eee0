/* bake
scene371_closed
scene371_open           Bin=1
scene371_paper          on scene371_open  BinHolds=1
*/
// Screen 371: the bin of blueprints and the lock on its lid (315).
#include "great_lab_feast.inc"
View(Placed(<-.12,1.62,-1.85>, CornerAt), Placed(<.33,.82,-.28>, CornerAt), 62)
Neglect(.4, .5) LightPool(Placed(<.3,.85,-.35>, CornerAt), .8, <1.2,1.08,.9>, <.55,.62,.76>)
Feast()
BinLight(1)
Hotspot("scene371to315", object { BinLid transform BinLidAt transform NearBinAt })
HotspotGrown("scene371Paper", object { BinSheet transform NearBinAt }, .01)
