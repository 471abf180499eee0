/* bake
scene156
*/
// Screen 156: bay 1.
#declare OilPools = 1;
#include "bays_near.inc"
// From so near one sees the single stones in the tar
#declare Tarmac = texture { SplitTarmac }
 texture {
  pigment {
   granite scale .045
   color_map { [.22 rgbt <.012,.012,.013,.68>] [.36 rgbt <.02,.02,.02,1>] [.62 rgbt <.20,.19,.165,1>] [.76 rgbt <.20,.19,.165,.74>] }
  }
  normal { granite .12 scale .05 }
  finish { diffuse .85 }
 }
View(BayAt[1]+<2.45,1.6,-.85>, BayAt[1]+<1.05,.22,2.35>, 62)
Bays() BayPool(1)
#declare LampColor = <.42,.66,1>; Shine(BayAt[1]+<-1.2,2.4,1.2>, 1.1, 1.8) // into the dark corner behind the pipes
