/* bake
folder scenes/scene285_assets
scene285
scene285_button1 on scene285  Seat=1
scene285_button2 on scene285  Seat=2
scene285_button3 on scene285  Seat=3
scene285_button4 on scene285  Seat=4
*/
// Screen 285: the lock on the lid of the radiation bin, seen from above.
#include "kit.inc"
#include "geiger.inc"
#include "waste_lock.inc"
#include "wear.inc"
#include "marks.inc"
#ifndef (Seat) #declare Seat = 0; #end
#declare TorchDust = 0;
View(<0,-.012,-.72>, <0,-.012,0>, 54)
object { WasteLid } object { WasteLidWear }
// From near by the buttons are domed lenses in rolled rims. U runs along an arc and V across it, both from -1 to 1.
#macro ArcPoint(U, V, Grow) #local A = radians(U*(52.4+1.6*V+Grow*380)); (<sin(A),cos(A),0>*(WasteLockR*(.72+.24*V)+V*Grow)) #end
#macro LensPoint(I, J) #local U = sin(I*pi/48); #local V = sin(J*pi/20); (ArcPoint(U,V,0)-z*(.0068+.020*sqrt(max(0,(1-V*V)*(1-pow(U,8)))))) #end
#macro Lens(Seat)
 object { #if (Seat=4) sphere { 0, WasteLockR*.37 scale <1,1,.42> translate -z*.0068 }
  #else mesh2 { vertex_vectors { 49*21 #for (I,-24,24) #for (J,-10,10) , LensPoint(I,J) #end #end }
   normal_vectors { 49*21 #for (I,-24,24) #for (J,-10,10) #local K = I*.98; #local L = J*.96; , vnormalize(vcross(LensPoint(K,L+.1)-LensPoint(K,L-.1), LensPoint(K+.1,L)-LensPoint(K-.1,L))) #end #end }
   face_indices { 48*40 #for (I,0,47) #for (J,0,19) #local K = I*21+J; , <K,K+1,K+21>, <K+1,K+22,K+21> #end #end } rotate -z*(Seat*120-180) } #end
  pigment { slope { -z } color_map { [.62 rgb .09] [.92 rgb .24] [1 rgb .36] } } normal { wood .35 sine_wave scale .0075 }
  finish { diffuse .62 emission .38*(strcmp(Alone,"")=0) specular .7 roughness .012 } no_shadow no_reflection no_radiosity }
#end
#if (Seat) Lens(Seat) #end
#declare Rim = union { #local P = ArcPoint(-1,-1,.004);
 #for (K,1,50) #local Q = #if (K<26) ArcPoint((K-13)/12,1,.004); #else ArcPoint((38-K)/12,-1,.004); #end cylinder { P, Q, .0046 } sphere { Q, .0046 } #local P = Q; #end }
union { #for (I,1,3) object { Rim rotate -z*(I*120-180) } #end torus { WasteLockR*.37+.004, .0046 rotate x*90 } translate -z*.009 pigment { bozo scale .02 color_map { [.3 rgb <.30,.28,.24>] [.9 rgb <.10,.07,.04>] } } finish { diffuse .6 specular 1 roughness .015 } }
disc { -z*.0063, z, WasteLockR*1.15 no_shadow no_radiosity pigment { bozo turbulence .8 octaves 6 scale .05 color_map { [.15 rgbt <.03,.022,.012,.75>] [.85 rgbt <.03,.018,.008,.12>] } } }
#for (I,0,11) object { RustRun(.014, .04+.03*mod(I*7,3)) translate vrotate(y*.355, z*(15+I*30))-z*(.0033+I*.00002) } #end
object { Blots(.8, .6, 2) translate -z*.0021 clipped_by { cylinder { -z, z, .335 } } }
box { <-4,-3,.95>, <4,3,1> texture { Lead } }
#declare TorchBeam = 40;
TorchLight(<-.05,.05,0>, .42)
Gleam(<-.50,.42,-.30>, <-.06,.04,0>, 1.25, 42)
NightFill(<-.5,-.3,-.3>, .9, .8)
#for (I,1,4) WasteButtonSpot(I) #end
WasteDots(transform { scale 1 })
