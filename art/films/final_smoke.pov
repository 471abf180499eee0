// What rises from the red house's chimney: somebody cooks. Time: seconds
#include "kit.inc"
#ifndef (Time) #declare Time = 0; #end
View(0, z, 61.93)
// How thick it is at HIGH, from 0 to 1; the wind bends it, and it widens and is lost
#declare Bent = function(h) { -.30+.46*pow(h,1.5)+.10*h*(f_noise3d(h*2.6-Time*.16,4,Time*.05)-.5) }
#declare Thick = function(x,y,h) {
 exp(-pow((x-Bent(h))/(.026+.115*h),2))*pow(1-h,1.1)*min(1,h*30)*(.45+2.6*pow(f_noise3d(x*11-Time*.05,y*8-Time*.75,Time*.12),1.5))
}
disc {
 0, z, 1
 pigment {
  function { min(.999,Thick(x,y,min(1,max(0,(y+.36)/.72)))) }
  color_map { [0 rgbt <.60,.46,.41,1>] [1 rgbt <.74,.56,.46,.18>] }
 }
 finish { diffuse 0 emission 1 } translate z
}
