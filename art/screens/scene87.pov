/* bake
scene87     CabinGone=1
scene87_dw  on scene87  CabinGone=0
scene87_open  on scene87  Lid=1
*/
// Screen 87: the dumbwaiter.
#include "office_hatch.inc"
View(HatchAt+<.34,.66,-1.72>, HatchAt+<-.08,.50,0>, 60)
Neglect(.55, .6)
Office()
Hotspot("scene87DW", object { HatchFront })
