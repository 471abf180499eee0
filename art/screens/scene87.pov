/* bake
scene87     CabinGone=1
scene87_dw  on scene87  CabinGone=0
*/
// Screen 87: the dumbwaiter.
#include "office_hatch.inc"
View(HatchAt+<-.40,.56,-1.66>, HatchAt+<.21,.40,0>, 54)
Office()
#declare LampColor = <1,.72,.40>; Shine(HatchAt+<-.65,.95,-.75>, .9, .8)
Hotspot("scene87DW", object { HatchFront })
