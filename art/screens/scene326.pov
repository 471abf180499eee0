/* bake
folder scenes/scene326_assets
scene326
*/
// Screen 326: the lock of the floor hatch, seen from above. The game lights its rings and lines.
#include "steam.inc"
View(<0,0,-1.98>, <0,0,0>, 66)
Neglect(.6, .5) LightPool(<0,0,0>, .9, <1.15,1.15,1.15>, <.5,.52,.6>)
#local S = seed(3);
#macro Spray(P, Turn, L, W, Deep) // a blade with barbs at sixty degrees, each a smaller one
 #local Q = P+<cos(Turn),sin(Turn),0>*L; cone { P, W, Q, W*.15 }
 #if (Deep)
  #for (K,1,int(L/.011))
   #local U = K*.011/L;
   #for (Way,-1,1,2)
    Spray(P+(Q-P)*U, Turn+Way*(1.05+.15*(rand(S)-.5)), L*(.10+.44*(1-U))*(.6+.6*rand(S)), W*.62, Deep-1)
   #end
  #end
 #end
#end
// the hatch itself, its small lid raised
union { HatchWell() HatchDoor(0, 1) transform { HatchLockAt inverse } translate z*.03 }
union { #for (I,0,71) box { <-.002,.565,.029>, <.002,.59,.03> rotate z*I*5 } #end torus { .555,.002 rotate x*90 translate z*.03 } Matt(<.10,.17,.21>) }
#for (N,1,15) torus { .068,.005 rotate x*90 translate HatchRingOf(N)+z*.028 texture { Brass } } #end
union {
 // On its cold side frost has grown out of the seam: rime, and ferns of ice that lie on the iron
 disc {
  -z*.0025, z, 1.02, .70
  pigment {
   function {
    min(.999, max(0, 1.05-(sqrt(x*x+y*y)-.72)*4.6)*max(0,
     .55+.75*(x*.72-y*.69))*(.45+.8*f_noise3d(x*7,y*7,1))*(.85+.35*f_noise3d(x*90,y*90,2)))
   }
   color_map { [.06 rgbt <.55,.74,.88,1>] [.45 rgbt <.62,.79,.90,.70>] [1 rgbt <.74,.87,.95,.30>] }
  }
  finish { diffuse .9 } no_shadow
 }
 union {
  #for (I,0,46) // the longest where it is coldest
   #local A = radians(-44+96*(I/23-1)+3*(rand(S)-.5)); #local L = (.045+.15*pow(rand(S),1.6))*max(.25,cos(A+.77));
   Spray(<cos(A),sin(A),0>*.735, A+.7*(rand(S)-.5), L, .0026, 1)
  #end
  scale <1,1,.5> translate -z*.003 // they melt into the rime at their roots, and thin out
  pigment {
   function { min(.99,max(0,1.15-abs(sqrt(x*x+y*y)-.74)*4.2)) }
   color_map { [0 rgbt <.64,.79,.90,.85>] [.5 rgbt <.68,.82,.92,.35>] [1 rgbt <.70,.84,.93,.25>] }
  }
  finish { diffuse .9 } no_shadow
 }
 scale <.9,.9,1> translate z*.033
}
#if (LampOn) // so low that they don't shine back from the iron
 light_source { <-3.3,.60,-.95>, rgb <1,.83,.62>*2.8 Wide(z*.5, y*.7, 6, 6) fade_distance 3 fade_power 2 }
 light_source { <2.0,-1.0,-.55>, rgb <.30,.62,1>*1.9 Wide(x*.4, y*.5, 6, 6) fade_distance 1.2 fade_power 2 }
#end
#for (N,1,15) Hotspot(concat("node_",str(N,0,0)), cylinder { -z*.001, 0, .075 translate HatchRingOf(N)+z*.02 }) #end
