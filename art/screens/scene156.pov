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
union { // a lamp, as the oil mirrors it
 sphere { 0, .017 scale <1.3,.7,1> Glow(<5,3.3,1.6>) }
 disc { y*.02, y, .08 pigment { cylindrical scale .08 poly_wave 2 color_map { [0 rgb 0] [1 rgb <2.2,1.3,.50>] } } finish { diffuse 0 emission 1 } }
 translate BayAt[1]+<1.99,1.6,3.50> no_image no_shadow no_radiosity
}
