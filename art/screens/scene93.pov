/* bake
scene93
*/
// Screen 93: the brass plate over the valves.
#include "boiler_room.inc"
#include "water_panels_near.inc"
#declare Size = ValveScale;
View(<1.5,1.15,-4.6>*Size, <.03,1.72,0>*Size, 44)
Neglect(.5, .15) LightPool(y*1.38*Size, .2, <1.1,1.05,1>, <.45,.5,.6>)
union { ValvesFromNear()
 union { // a string from pipe to pipe, on which the mitten dries
  object { Tubing(array[5] {<-2.1,2.84,-.16>,<-1.5,2.74,-.17>,<-.87,2.69,-.17>,<-.4,2.74,-.17>,<0,2.82,-.16>}, .016) } #for (I,0,1) #for (K,0,1) torus { .205,.018 rotate z*(K*5-2) translate <-2.1*I,2.83+K*.035,.05> } #end #end Matt(<.42,.35,.22>) }
 union { #for (S,0,1) object { Block(<-.045,-.20,-.03>, <.045,.20,.03>, .012) rotate x*(S*12-6) translate z*S*.07 } #end torus { .035,.012 rotate z*90 translate z*.03 texture { Chrome } } rotate -z*6 translate <-.87,2.76,-.24> Varnished(<.42,.26,.11>) }
 scale Size }
BoilerGleam(y*1.38*Size, .45)
Hotspot("scene93Label", object { HomePlate translate y*1.38 scale Size })
