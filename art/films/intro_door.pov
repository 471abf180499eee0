// A door of steel, which slides shut upon somebody. Part 0: the way beyond, 1 the slab, 2 the wall around, lit from beyond, 3 the same wall with the door shut.
#include "functions.inc"
#include "kit.inc"
#ifndef (Part) #declare Part = 0; #end
View(<0,1.55,-6>, <0,1.55,0>, 61.93)
#declare Gate = <1.75,3.1,0>; // half its width, its height
#macro Rivets(A, B, N) #for (I,0,N-1) sphere { A+(B-A)*I/(N-1), .03 scale <1,1,1> texture { CastIron } } #end #end
#switch (Part)
#case (0)
 difference { box { <-9,-1,.2>, <9,9,60> } union { cylinder { <0,1.5,0>, <0,1.5,59>, 2.3 } box { <-2.3,0,0>, <2.3,1.5,59> } } texture { Rock } }
 #for (I,-1,1,2) object { Block(<I*.72-.035,-.01,0>, <I*.72+.035,.05,59>, .01) texture { Steel } } #end
 #for (I,0,5) torus { 2.28,.09 rotate x*90 translate <0,1.5,4+I*6> texture { CastIron } } #end
 #for (I,0,3)
  light_source { <0,3.2,6+I*9>, rgb <1,.58,.24>*1.5 fade_distance 3 fade_power 2 }
  sphere { <0,3.45,6+I*9>, .1 pigment { rgb 1 } finish { emission <5,3.2,1.5> } no_shadow }
 #end
 disc { <0,1.5,58>, z, 9 pigment { rgb 1 } finish { diffuse 0 emission <1.5,1.05,.6> } }
 fog { distance 26 color rgb <1.05,.62,.30> }
#break
#case (1)
 union { object { Block(<-1.95,.02,0>, <1.95,3.25,.3>, .03) Painted(<.15,.17,.175>) }
  #for (I,0,2) object { Block(<-1.95,.25+I*1.15,-.09>, <1.95,.48+I*1.15,.02>, .02) Painted(<.12,.135,.14>) } #end
  #for (I,-1,1,1) object { Block(<I*1.3-.11,.05,-.07>, <I*1.3+.11,3.2,.02>, .02) Painted(<.12,.135,.14>) } #end
  Rivets(<-1.85,.365,-.09>, <1.85,.365,-.09>, 15) Rivets(<-1.85,1.515,-.09>, <1.85,1.515,-.09>, 15) Rivets(<-1.85,2.665,-.09>, <1.85,2.665,-.09>, 15)
  object { Wheel(.34) translate <.66,1.5,-.3> texture { Steel } } cylinder { <.66,1.5,-.32>, <.66,1.5,0>, .06 texture { CastIron } }
  box { <-1.95,.03,-.012>, <1.95,.23,-.004> Hazard(.16) } }
 light_source {
  <2.3,3.4,-3.4>, rgb <.34,.42,.58>*1.3 fade_distance 2.4 fade_power 2 area_light x*.2, z*.2, 2, 2 adaptive 0
 }
 light_source { <-3,2,-6>, rgb <.04,.055,.08> shadowless }
#break
#else
 difference { box { <-9,-1,-.25>, <9,7,.6> } box { <-Gate.x,0,-2>, <Gate.x,Gate.y,2> } texture { Concrete } }
 #for (I,-1,1,2) object { Block(<I*(Gate.x+.13)-.14,0,-.42>, <I*(Gate.x+.13)+.14,Gate.y+.26,-.2>, .02) Painted(<.20,.16,.07>) } #end
 object { Block(<-4.8,Gate.y,-.42>, <4.8,Gate.y+.28,-.2>, .02) Painted(<.13,.145,.15>) }
 Rivets(<-4.6,Gate.y+.14,-.43>, <4.6,Gate.y+.14,-.43>, 28)
 difference { box { <-9,-1,-12>, <9,0,-.25> } box { <-20,-20,-.26>, <20,-.9,0> } texture { Ground } }
 #for (I,-1,1,2) object { Block(<I*.72-.035,-.01,-12>, <I*.72+.035,.05,.6>, .01) texture { Steel } } #end
 #for (I,0,2) Tubing(array[4] {<-9,3.9+I*.17,-.4>,<-2.8,3.9+I*.17,-.4>,<2.8,3.9+I*.17,-.4>,<9,3.9+I*.17,-.4>}, .05) #end
 light_source {
  <2.3,3.4,-3.4>, rgb <.34,.42,.58>*1.3 fade_distance 2.4 fade_power 2 area_light x*.2, z*.2, 2, 2 adaptive 0
 }
 light_source { <-3,2,-6>, rgb <.04,.055,.08> shadowless }
 #if (Part=2) light_source { <-.6,2.2,7>, rgb <1,.66,.34>*2.6 area_light x*1.6, y*1, 3, 3 adaptive 0 } #end
#break
#end
