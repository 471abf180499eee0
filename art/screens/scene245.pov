/* bake
scene245  twin
*/
// Screen 245: where the coloured pipes go down to the cellar.
#include "ward.inc"
View(<1.80,1.42,7.30>, <2.36,.24,8.78>, 62)
Ward(2)
#declare LampColor = <1,.92,.75>; Shine(<1.7,1.5,7.9>, .9, .9) #declare LampColor = <.40,1,.55>; Shine(<2.45,-.5,8.45>, 2.2, .6) // from the cellar
Hotspot("scene245Pipes", union { object { SixPipes } object { Grate } })
