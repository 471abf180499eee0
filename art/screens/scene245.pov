/* bake
scene245  twin
*/
// Screen 245: where the coloured pipes go down to the cellar.
#include "ward.inc"
View(<2.12,1.78,7.62>, <2.42,.25,8.78>, 66)
Ward(2)
Hotspot("scene245Pipes", union { object { SixPipes } object { Grate } })
