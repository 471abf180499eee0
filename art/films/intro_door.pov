// A door of steel, seen from inside, which slides shut. Part 0: what is beyond, 1 the slab, 2 the wall around, lit from beyond, 3 the same wall with the door shut.
#include "functions.inc"
#include "kit.inc"
#ifndef (Part) #declare Part = 0; #end
View(<0,1.55,-6>, <0,1.55,0>, 61.93)
#declare Gate = <1.75,3.1,0>; // half its width, its height
#macro Rivets(A, B, N) #for (I,0,N-1) sphere { A+(B-A)*I/(N-1), .03 scale <1,1,1> texture { CastIron } } #end #end
#switch (Part)
#case (0)
 #declare S = seed(3);
 height_field { function 300, 300 { .06*f_noise3d(x*30,1,y*30)+.3*f_noise3d(x*6,1,y*6)*min(1,abs(x-.5)*9) } smooth translate <-.5,-.02,0> scale <30,2.5,40> texture { Snow } }
 #for (I,0,17) object { Fir(6+4*rand(S)) translate <select(mod(I,2)-.5,-1,1)*(3+7*rand(S)),0,11+22*rand(S)> } #end
 sky_sphere { pigment { gradient y color_map { [0 rgb <.36,.36,.42>] [.12 rgb <.22,.27,.36>] [.5 rgb <.07,.10,.17>] } } }
 light_source { <-20,30,50>, rgb <.55,.65,.85> parallel point_at 0 } light_source { <0,90,-60>, rgb <.10,.13,.2> shadowless }
 fog { distance 22 color rgb <.27,.32,.42> }
#break
#case (1)
 union { object { Block(<-1.95,.02,0>, <1.95,3.25,.3>, .03) Painted(<.15,.17,.175>) }
  #for (I,0,2) object { Block(<-1.95,.25+I*1.15,-.09>, <1.95,.48+I*1.15,.02>, .02) Painted(<.12,.135,.14>) } #end
  #for (I,-1,1,1) object { Block(<I*1.3-.11,.05,-.07>, <I*1.3+.11,3.2,.02>, .02) Painted(<.12,.135,.14>) } #end
  Rivets(<-1.85,.365,-.09>, <1.85,.365,-.09>, 15) Rivets(<-1.85,1.515,-.09>, <1.85,1.515,-.09>, 15) Rivets(<-1.85,2.665,-.09>, <1.85,2.665,-.09>, 15)
  object { Wheel(.34) translate <.66,1.5,-.3> texture { Steel } } cylinder { <.66,1.5,-.32>, <.66,1.5,0>, .06 texture { CastIron } }
  box { <-1.95,.03,-.012>, <1.95,.23,-.004> Hazard(.16) } }
 light_source { <2.3,3.4,-3.4>, rgb <1,.60,.28>*1.5 fade_distance 2.4 fade_power 2 area_light x*.2, z*.2, 2, 2 adaptive 0 } light_source { <-3,2,-6>, rgb <.04,.055,.08> shadowless }
#break
#else
 difference { box { <-9,-1,-.25>, <9,7,.6> } box { <-Gate.x,0,-2>, <Gate.x,Gate.y,2> } texture { Concrete } }
 #for (I,-1,1,2) object { Block(<I*(Gate.x+.13)-.14,0,-.42>, <I*(Gate.x+.13)+.14,Gate.y+.26,-.2>, .02) Painted(<.20,.16,.07>) } #end
 object { Block(<-4.8,Gate.y,-.42>, <4.8,Gate.y+.28,-.2>, .02) Painted(<.13,.145,.15>) }
 Rivets(<-4.6,Gate.y+.14,-.43>, <4.6,Gate.y+.14,-.43>, 28)
 difference { box { <-9,-1,-12>, <9,0,-.25> } box { <-20,-20,-.26>, <20,-.9,0> } texture { Ground } }
 #for (I,-1,1,2) object { Block(<I*.72-.035,-.01,-12>, <I*.72+.035,.05,.6>, .01) texture { Steel } } #end
 #for (I,0,2) Tubing(array[4] {<-9,3.9+I*.17,-.4>,<-2.8,3.9+I*.17,-.4>,<2.8,3.9+I*.17,-.4>,<9,3.9+I*.17,-.4>}, .05) #end
 light_source { <2.3,3.4,-3.4>, rgb <1,.60,.28>*1.5 fade_distance 2.4 fade_power 2 area_light x*.2, z*.2, 2, 2 adaptive 0 } light_source { <-3,2,-6>, rgb <.04,.055,.08> shadowless }
 #if (Part=2) light_source { <-.6,5.2,7>, rgb <.55,.68,.95>*2.6 area_light x*1.6, y*1, 3, 3 adaptive 0 } #end
#break
#end
