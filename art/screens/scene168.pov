/* bake
scene168
scene168_broom   on scene168  Broom=1
scene168_light1  on scene168  lamp cabin
*/
// Screen 168: the cabin of the telephonists (163).
#declare Inside = 1;
#include "bulkhead.inc"
#include "telephones.inc"
View(Placed(<2.45,1.55,-5.3>,CabinAt), Placed(<-.05,1.55,0>,CabinAt), 64) Neglect(.85, 1)
LightPool(Placed(<.3,1.3,-.2>,CabinAt), 2.1, <1,1,1>, <.36,.58,1>)
TheBulkhead()
union { CabinFittings() transform CabinAt }
// The porch, where people waited for their turn
#declare WoodTint = <.7,.58,.46>;
#declare CableDrum = union { #for (S,-1,1,2) cylinder { z*S*.2, z*S*.24, .45 texture { Wood } } #end cylinder { -z*.25, z*.25, .05 texture { CastIron } }
 #for (I,-5,5) torus { .33,.019 rotate x*90 translate z*I*.036 texture { BlackRubber } } #end
 #for (I,0,5) sphere { <.17,0,-.24>, .018 rotate z*I*60 texture { FineRust } } #end translate y*.45
 }
union {
 #for (I,0,11) Board(<-2.85+I*.51,2.78,-.55>, <-2.78+I*.51,2.9,0>) #end
 object { PipeRun(array[4] {<2.75,2.88,-.58>,<2.75,2.6,-.58>,<2.75,2.6,-.12>,<2.75,.85,-.12>}, .035) texture { Zinc } }
 cylinder { <-2.95,2.88,-.6>, <2.95,2.88,-.6>, .05 texture { Zinc } }
 object { Barrel(<.05,.11,.15>) translate <2.72,0,-.42> } object { CableDrum rotate y*25 translate <-2.5,0,-1.15> }
 object { Block(<.55,0,-.7>, <1.5,.018,-.15>, .006) texture { Sackcloth } } object { Papers(<-1.4,.003,-1.3>, <.4,.003,-.7>, 5, 3) }
 object { AnyCarton(.5, .32, .2, 3) translate <-.2,0,-.35> }
 object { AnyCrate(.55, .4, .42, 1) rotate y*8 translate <1.7,0,-.5> }
 object { AnyBottle(1) translate <1.9,.4,-.35> }
 object { HungCoil(.2, BlackRubber) translate <.12,1.75,0> } object { WallRun(<-2.66,2.5,0>, <2.66,2.5,0>, 1) }
 union { // one of them feeds the lamp
  object { Tubing(array[4] {<1.16,2.51,-.024>,<1.06,2.505,-.036>,<1.0,2.47,-.040>,<1.0,2.40,-.036>}, .009) }
  object { Block(<.975,2.435,-.05>, <1.025,2.462,0>, .004) } texture { BlackRubber }
 }
 object { Telephone(2, 1) scale 1.3 translate <.14,1.15,-.01> }
 object { RowOf("AnyTin", 3, .16, 2) translate <-1.9,1.05,-.02> }
 transform CabinAt }
#declare LampColor = <1,.70,.36>; Called("cabin") CageLamp(Placed(<1.0,2.38,-.02>,CabinAt), vnormalize(Placed(-z,CabinAt)-Placed(0*z,CabinAt)), .5)
AirGlow(Placed(<1,2.38,-.15>,CabinAt), .4, Warm*.25)
#declare LampColor = <1,.60,.24>; Called("cabin") Shine(Placed(<-.25,2.0,2.0>,CabinAt), 4.6, 1.9) // as warm as its door's panes
HotspotArea("scene168Door", Placed(<.45,0,-.03>,CabinAt), Placed(<1.57,2.2,-.02>,CabinAt))
HotspotArea("scene168Chairs", Placed(<-2.65,0,-.7>,CabinAt), Placed(<-.6,.95,-.69>,CabinAt))
HotspotArea("scene168Notices", Placed(<1.72,1.2,-.03>,CabinAt), Placed(<2.4,1.8,-.02>,CabinAt))
