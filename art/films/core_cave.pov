// The round cave, lit by what hangs in it; before it the end of a gallery. Part 0: the rock, 1 the gallery, 2 the gallery without its bomb.
#include "kit.inc"
#ifndef (Part) #declare Part = 0; #end
View(<0,1.7,0>, <0,3.1,20>, 61.93)
#declare Mid = <0,4.2,24>;
#declare Bumpy = function(x,y,z) { 19+7*(f_noise3d(x*2.3,y*2.3,z*2.3)-.5)+6*abs(f_noise3d(x*5,y*5,z*5)-.5)+1.5*f_noise3d(x*10,y*10,z*10)+.45*f_noise3d(x*19,y*19,z*19) }
#macro CaveAt(A, B) #local D = <sin(B)*cos(A), cos(B), sin(B)*sin(A)>; (D*Bumpy(D.x,D.y,D.z)*<1,.86,1>) #end
#if (Part=0)
 #local M = 520; #local N = 290;
 mesh { #local Row = array[M+1]; #for (I,0,M) #local Row[I] = CaveAt(-.35+I*(pi+.7)/M, .12); #end
  #for (J,1,N) #local B = .12+J*(pi-.3)/N; #local P = CaveAt(-.35,B);
   #for (I,1,M) #local Q = CaveAt(-.35+I*(pi+.7)/M, B); triangle { Row[I-1], Row[I], P } triangle { Row[I], Q, P } #local Row[I-1] = P; #local P = Q; #end #local Row[M] = P; #end
  texture { pigment { bozo turbulence .6 octaves 5 scale 2 color_map { [0 rgb <.16,.16,.18>] [.6 rgb <.24,.23,.25>] [1 rgb <.13,.14,.17>] } } finish { diffuse .9 } } translate Mid }
 light_source { Mid+<0,.5,11>, rgb <1,.78,.76>*1.15 fade_distance 5 fade_power 2 }
 light_source { Mid-z*5, rgb <.9,.70,.74>*.10 shadowless fade_distance 12 fade_power 2 }
 // an iron ring, by which they once tried to hold it
 union { #for (I,0,47) #local A = I*7.5; object { Block(<-.17,-.12,-.42>, <.17,.12,.42>, .03) translate x*10.2 rotate z*A } #end torus { 10.2,.12 rotate x*90 translate -z*.4 } torus { 10.2,.12 rotate x*90 translate z*.4 }
  #for (I,0,5) cylinder { x*10.2, x*19, .09 rotate z*(I*60+30) } #end texture { CastIron } translate Mid+z*2 }
#else
 union {
  #for (I,0,16) object { Block(<-2.1,-.06,0>, <2.1,0,.36>, .012) translate z*(1.6+I*.40) } #end
  #for (S,-1,1,2) object { Block(<S*2.15-.09,-.34,1>, <S*2.15+.09,.02,8.4>, .02) } #for (I,0,5) cylinder { <S*2.12,0,2.1+I*1.2>, <S*2.12,1.06,2.1+I*1.2>, .025 } #end
   #for (J,0,1) cylinder { <S*2.12,.56+J*.5,1>, <S*2.12,.56+J*.5,8.2>, .022 } #end #end
  texture { CastIron } }
 #if (Part=1) union { object { Block(<-.62,0,6.5>, <.62,.86,7.4>, .03) Painted(<.13,.145,.12>) } cylinder { <-.9,1.02,6.95>, <.9,1.02,6.95>, .27 Painted(<.16,.17,.14>) } #for (I,-1,1) torus { .275,.018 rotate z*90 translate <I*.55,1.02,6.95> texture { Steel } } #end
   object { Tubing(array[5] {<.3,1.2,6.7>,<.7,1.34,6.4>,<1.1,.7,6.3>,<1.4,.1,6.3>,<2.3,-.2,6.2>}, .022) Plastic(<.6,.02,.012>) } } #end
 light_source { Mid, rgb <1,.80,.78>*2.4 fade_distance 12 fade_power 1 }
 light_source { <-4,5,-4>, rgb <.07,.09,.14> shadowless }
#end
