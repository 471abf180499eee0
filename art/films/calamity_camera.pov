// The player's camera from behind: its screen still shows the last photograph. Broken: not for long.
#include "kit.inc"
#ifndef (Broken) #declare Broken = 0; #end
View(<0,0,-.30>, 0, 61.93)
#declare Shot = texture {
 pigment {
  spherical scale .05
  color_map {
   [0 rgb <.05,.05,.06>] [.3 rgb <.16,.11,.115>] [.58 rgb <.6,.45,.43>] [.66 rgb 1.1] [.70 rgb 1.1] [.72 rgb 0]
  }
 }
 finish { diffuse .1 emission .9*(1-.86*Broken) specular .3 roughness .01 }
}
union {
 object {
  Block(<-.068,-.040,-.015>, <.068,.040,.015>, .006)
  texture {
   pigment { granite scale .01 color_map { [0 rgb .030] [1 rgb .075] } }
   normal { granite .2 scale .004 }
   finish { specular .3 roughness .05 }
  }
 }
 object { Block(<-.069,.029,-.0155>, <.069,.041,.0155>, .004) texture { Chrome } }
 object { Block(<-.022,.040,-.010>, <.022,.052,.010>, .003) texture { CastIron } }
 cylinder { <.048,.041,0>, <.048,.047,0>, .008 texture { Chrome } }
 object { Block(<-.062,-.036,-.0165>, <.034,.026,-.01>, .002) texture { Dark } }
 box { <-.058,-.032,-.0172>, <.030,.022,-.01> texture { Shot translate <-.014,-.004,-.017> } }
 #for (I,0,2) cylinder { <.051,.012-I*.016,-.0175>, <.051,.012-I*.016,0>, .0055 texture { CastIron } } #end
 #if (Broken) #local S = seed(4); #for (I,0,10) #local A = I*33+18*rand(S); #local P = <-.020,.002,-.0178>; #local Q = P;
  #for (K,1,4)
   #local N = P+.0155*K*<cos(radians(A+14*rand(S))),sin(radians(A+14*rand(S))),0>;
   #if (abs(N.x+.014)<.044 & abs(N.y+.005)<.027)
    cylinder { Q, N, .00028 pigment { rgb 1 } finish { emission .75 } }
   #end
   #local Q = N;
  #end
  #end #end
 rotate <8,-14,0> }
light_source { <-.5,.5,-.6>, rgb <.35,.80,1>*.8 } light_source { <.6,.25,.3>, rgb <1,.78,.75>*2 } light_source { <.3,.1,-1>, rgb .10 shadowless }
