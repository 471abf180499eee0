/* bake
scene87     CabinGone=1
scene87_dw  on scene87  CabinGone=0
*/
// Screen 87: the dumbwaiter.
#include "office.inc"
View(HatchAt+<.24,.52,-1.6>, HatchAt+<.21,.40,0>, 50)
Office()
Hotspot("scene87DW", object { HatchFront })
