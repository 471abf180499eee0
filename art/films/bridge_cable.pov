// A rope of steel. Part: 0 whole, 1 its left end, 2 its right end, after it broke in the middle.
#include "kit.inc"
#ifndef (Part) #declare Part = 0; #end
View(<0,0,-1>, 0, 61.93)
#macro Loose(U) (Part>0 ? pow(max(0,1-abs(U)/.30),2) : 0) #end // how far its strands have sprung apart
#macro Strand(From, To, K) #for (I,0,int((To-From)/.02)-1) #local A = From+I*.02; #local B = A+.02;
 #local P = <A,(.026+.10*Loose(A))*cos(A*26+K*60*pi/180),(.026+.10*Loose(A))*sin(A*26+K*60*pi/180)>;
 #local Q = <B,(.026+.10*Loose(B))*cos(B*26+K*60*pi/180),(.026+.10*Loose(B))*sin(B*26+K*60*pi/180)>;
 cylinder { P, Q, .0255-.011*(Loose(A)>.02) } sphere { Q, .0255-.011*(Loose(A)>.02) } #end #end
union {
 #for (K,0,5)
  #switch (Part)
   #case (0)
   Strand(-1.4, 1.4, K)
   #break
   #case (1)
   Strand(-1.4, -.02-.1*mod(K*3,5)/5, K)
   #break
   #else
   Strand(.02+.02*K, 1.4, K)
  #end
 #end
 texture {
  pigment {
   bozo turbulence .6 scale .05
   color_map { [0 rgb <.20,.21,.22>] [.7 rgb <.30,.30,.31>] [1 rgb <.26,.14,.07>] }
  }
  finish { diffuse .8 specular .6 roughness .03 }
 }
 }
light_source { <.6,-2,1.4>, rgb <1,.79,.77>*1.8 } light_source { <-2,2,-1>, rgb <.16,.20,.30> }
