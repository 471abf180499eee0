/* bake
scene287
*/
// Screen 287: behind the bars. Helmets hang on their pegs, one is missing; a door leads on (288).
#include "barracks.inc"
#include "barracks_near.inc"
#include "caved_door.inc"
#declare RibFloor = texture { RibFloor finish { diffuse .8 specular .10 roughness .08 reflection { .0, .06 fresnel off } } } // trodden dry: no torn mirror
View(<1.50,1.45,11.75>, <1.72,1.22,14.9>, 70)
union { RibShell() clipped_by { box { <.24,-1,15.12>, <3.2,4,21> inverse } } } // the room of the pipes must not reach into the passage
RibFittings() Cloakroom() object { HelmetRow transform HelmetRowAt } Barracks() object { PassageThings }
union { // round plates where the pipes enter the wall
 #for (I,0,2)
  #local R = .014+.009*I; #local At = <2.64-R,2.02+I*.085,14.9>;
  cylinder { At, At-z*.012, R+.014 } torus { R+.003,.005 rotate x*90 translate At-z*.013 }
 #end
 texture { Zinc }
}
#declare TorchSide = .2;
TorchLight(<1.75,1.15,15>, 1.45)
PassageLight() NightFill(<1.7,2.2,12.6>, .8, 1.5)
Neglect(.6, 1) LightPool(<2.2,1.2,14.6>, 1.3, <1.3,1.15,.95>, <.8,.95,1.25>)
HotspotArea("scene287to288", <1.0,0,14.9>, <1.95,2.05,14.95>)
HotspotArea("scene287Rifles", <2.09,.07,14.72>, <2.55,1.23,14.9>)
HotspotGrown("scene287Notice", box { <2.25,1.48,14.89>, <2.46,1.77,14.9> }, .01)
