// The view that is painted on the cabin's window, and real: mountains, a meadow, a path, a red house.
// Part: 0 all of it, 1 the house alone, its door open by Door (0 to 1).
#include "functions.inc"
#include "kit.inc"
#ifndef (Part) #declare Part = 0; #end
#ifndef (Door) #declare Door = 0; #end
View(<0,3.1,0>, <1.2,3.0,40>, 61.93)
#declare PathX = function(z) { .13*z+1.5*sin(z*.2) }
#declare LandY = function(x,z) {
 .9*sin(x*.055+1)*sin(z*.05)+2.1*(f_noise3d(x*.035,3,z*.035)-.5)+.25*f_noise3d(x*.25,1,z*.25) + .02*max(0,z-10)
  - .09*max(0,1-abs(x-PathX(z))/.7)
}
#declare HouseAt = <PathX(31)+.9,0,32>; #declare HouseY = LandY(HouseAt.x,31.5);
#declare Trim = <.86,.80,.66>;
#macro Casement(X, Y)
 union {
  box { <X-.46,Y-.62,-.05>, <X+.46,Y+.62,0> pigment { rgb Trim } }
  box {
   <X-.37,Y-.53,-.06>, <X+.37,Y+.53,0>
   pigment { rgb <.10,.15,.19> }
   finish { specular .6 roughness .01 reflection .25 }
  }
 box { <X-.025,Y-.53,-.075>, <X+.025,Y+.53,0> pigment { rgb Trim } }
 box { <X-.37,Y+.06,-.075>, <X+.37,Y+.10,0> pigment { rgb Trim } }
 box { <X-.55,Y-.76,-.16>, <X+.55,Y-.66,0> pigment { rgb Trim } }
 } #end
#declare Planks = texture {
 pigment {
  gradient x
  color_map { [0 rgb <.23,.035,.02>] [.05 rgb <.50,.075,.04>] [.9 rgb <.54,.085,.045>] [1 rgb <.36,.05,.03>] } scale .16
 }
 finish { diffuse .85 }
}
#declare House = union {
 difference {
  union {
   box { <-3.1,-.8,0>, <3.1,3.1,6> }
   prism { linear_spline 0, 6, 4, <-3.1,3.09>, <3.1,3.09>, <0,5.35>, <-3.1,3.09> rotate -x*90 scale <1,1,-1> }
  }
  box { <-.52,.12,-1>, <.52,2.22,1.6> }
  texture { Planks }
 }
 box { <-.5,.1,1.58>, <.5,2.25,1.62> pigment { rgb 1 } finish { diffuse .2 emission <1,.50,.16>*.85 } }
 difference { box { <-.70,.05,-.06>, <.70,2.40,.02> } box { <-.52,0,-1>, <.52,2.22,1> } pigment { rgb Trim } }
 union {
  box { <0,.12,0>, <1.03,2.21,.05> pigment { rgb <.10,.24,.28> } }
  box { <.18,1.25,-.015>, <.85,2.0,.06> pigment { rgb Trim } }
  sphere { <.93,1.15,-.05>, .045 texture { Brass } } rotate y*104*Door translate <-.515,0,-.03>
 }
 Casement(-1.85, 1.45) Casement(1.85, 1.45) Casement(0, 3.75)
 #for (S,-1,1,2)
  object {
   box { <0,-.09,-.55>, <4.35,.09,6.5> } rotate z*-36.1 scale <S,1,1> translate y*5.42
   pigment { rgb <.15,.065,.045> }
  }
  object { box { <0,-.13,-.58>, <4.35,.10,-.48> } rotate z*-36.1 scale <S,1,1> translate y*5.40 pigment { rgb Trim } }
  box { <S*3.1-.09,-.8,-.04>, <S*3.1+.09,3.1,.05> pigment { rgb Trim } }
 #end
 box { <1.3,3.6,2.2>, <2.0,6.1,2.9> pigment { rgb <.33,.12,.08> } } box { <-1,-.5,-.8>, <1,.08,0> pigment { rgb <.42,.40,.36> } }
 scale 1.12 rotate y*9 translate HouseAt+y*(HouseY+.25) }
// --- Light: a morning in July ---
light_source { <-260,190,-150>, rgb <1,.86,.62>*1.55 parallel point_at 0 }
light_source { <100,300,-100>, rgb <.20,.26,.36> shadowless } light_source { <0,20,400>, rgb <.10,.10,.08> shadowless }
#if (Part=1) object { House clipped_by { plane { -y, -(HouseY+.62) } } } // the meadow hides its foot
#else
 object { House }
 #macro Meadow(X0, Z0, Z1, N, M)
  mesh2 {
   vertex_vectors {
    (N+1)*(M+1)
    #for (J,0,M) #local Z = Z0*pow(Z1/Z0,J/M); #for (I,0,N) #local X = (I/N*2-1)*X0*Z; , <X,LandY(X,Z),Z> #end #end
   }
  normal_vectors {
   (N+1)*(M+1)
   #for (J,0,M)
    #local Z = Z0*pow(Z1/Z0,J/M);
    #for (I,0,N)
     #local X = (I/N*2-1)*X0*Z;
     , vnormalize(<LandY(X-.1,Z)-LandY(X+.1,Z),.2,LandY(X,Z-.1)-LandY(X,Z+.1)>)
    #end
   #end
  }
  face_indices { 2*N*M #for (J,0,M-1) #for (I,0,N-1) #local K = J*(N+1)+I; , <K,K+N+1,K+1>, <K+1,K+N+1,K+N+2> #end #end }
  texture {
   pigment {
    function { min(1,abs(x-PathX(z)+.25*(f_noise3d(x*3,2,z*2)-.5))/1.0) }
    pigment_map {
     [.38 bozo scale .5 turbulence .6 octaves 4 color_map { [0 rgb <.58,.44,.26>] [1 rgb <.70,.56,.34>] }]
   [.62 bozo scale <7,7,3> turbulence .8 octaves 6 color_map {
    [.2 rgb <.13,.23,.045>] [.5 rgb <.22,.32,.06>] [.8 rgb <.34,.38,.09>]
   } ]
   } }
   finish { diffuse .9 }
   } } #end
 Meadow(1.1, 2.2, 130, 260, 320)
 // grass: tufts of blades, many times over
 #local S = seed(2);
 #macro Tuft(C, H)
  mesh {
   #for (I,0,26)
    #local A = rand(S)*2*pi; #local P = <rand(S)-.5,0,rand(S)-.5>*.34;
    #local T = P+<cos(A)*.12,H*(.6+.6*rand(S)),sin(A)*.12>; #local W = <-sin(A),0,cos(A)>*.009;
    triangle { P-W, P+W, (P+T)/2+y*.04+W*.8 }
    triangle { P-W, (P+T)/2+y*.04+W*.8, T }
   #end
   pigment { rgb C }
   finish { diffuse 1 }
  }
 #end
 #declare Tufts = array[5]; #declare TuftColor = array[5] { <.20,.34,.06>, <.30,.42,.08>, <.42,.44,.13>, <.15,.28,.05>, <.35,.40,.10> };
 #for (K,0,4) #declare Tufts[K] = Tuft(TuftColor[K], .26+.04*mod(K*3,5)) #end
 #declare Poppy = union {
  #for (I,0,4) sphere { 0, .05 scale <1,.34,.75> translate x*.034 rotate z*28 rotate y*I*72 } #end
  pigment { rgb <.72,.06,.025> }
  finish { diffuse 1 emission <.09,0,0> }
 }
 #declare Daisy = union { sphere { 0, .034 scale <1,.4,1> pigment { rgb <.92,.86,.62> } } sphere { y*.010, .013 pigment { rgb <.85,.5,.05> } } }
 #for (I,0,15000)
  #local Z = 2.6*pow(17,rand(S)); #local X = (rand(S)*2-1)*Z*.78;
  #if (abs(X-PathX(Z))>.62+.3*rand(S))
   object {
    Tufts[int(rand(S)*4.99)] scale (.7+.6*rand(S))*(1+Z*.012) rotate y*360*rand(S) translate <X,LandY(X,Z)-.02,Z>
   }
  #end
 #end
 #for (I,0,1500)
  #local Z = 3.2*pow(13,rand(S)); #local X = (rand(S)*2-1)*Z*.78;
  #if (abs(X-PathX(Z))>.8 & f_noise3d(X*.35,5,Z*.22)>.47)
   #if (rand(S)<.6)
    object { Poppy rotate <25*rand(S)-30,360*rand(S),0> scale .8+.5*rand(S) translate <X,LandY(X,Z)+.28+.16*rand(S),Z> }
   #else
    object { Daisy rotate x*-25 translate <X,LandY(X,Z)+.24+.14*rand(S),Z> }
   #end
  #end
 #end
 // trees: clouds of leaves
 #declare Crown = mesh {
  #for (I,0,15000)
   #local B = mod(I,9); #local C = <cos(B*2.4)*1.25*(B>0),.35*B-.5-.5*(B>6),sin(B*2.4)*1.0*(B>0)>;
   #local D = vnormalize(<rand(S)-.5,rand(S)-.45,rand(S)-.5>); #local P = C+D*(1.0+.25*rand(S));
   #local U = <rand(S)-.5,rand(S)-.5,rand(S)-.5>*.22; #local V = <rand(S)-.5,rand(S)-.5,rand(S)-.5>*.22;
   triangle { P, P+U, P+V }
  #end
  pigment { bozo scale .6 color_map { [.2 rgb <.09,.19,.035>] [.8 rgb <.21,.32,.06>] } } finish { diffuse .95 } }
 #macro Tree(X, Z, H)
  union {
   object { Crown scale H*.19 translate y*H*.62 }
   cone { -y, H*.028, y*H*.6, H*.012 pigment { rgb <.17,.12,.075> } } translate <X,LandY(X,Z),Z>
  }
 #end
 Tree(-7.4, 19, 6.6) Tree(-10.6, 22, 5.2) Tree(HouseAt.x+8, 39, 7.5) Tree(HouseAt.x-8, 46, 7)
 #for (I,0,26) #local Z = 80+60*rand(S); Tree((rand(S)*2-1)*Z*.8, Z, 5+5*rand(S)) #end
 // a fence, as far as somebody had wood
 #for (I,0,9)
  #local X = HouseAt.x-15+I*1.15;
  cylinder { <X,LandY(X,29)-.2,29>, <X,LandY(X,29)+1,29>, .06 pigment { rgb Trim } }
  #if (I<9)
   #for (J,0,1)
    cylinder { <X,LandY(X,29)+.45+J*.38,29>, <X+1.15,LandY(X+1.15,29)+.45+J*.38,29>, .035 pigment { rgb Trim } }
   #end
  #end
 #end
 // mountains with their last snow
 height_field {
  function 700, 400 { (.30+.42*f_ridged_mf(x*4.4+1.7,1.7,y*3,.85,2.2,8,1,2.1,0)*.55)*pow(sin(pi*min(1,y*1.1)),.7) }
  smooth translate <-.5,0,0> scale <1500,430,500> translate <20,-120,330>
  texture {
   gradient y turbulence .05 octaves 4
   texture_map {
    [.30 pigment {
     bozo scale 12 turbulence 1 octaves 5
     color_map { [.3 rgb <.14,.22,.17>] [.8 rgb <.20,.28,.21>] }
    } ] [.46 pigment { granite scale 60 color_map { [0 rgb <.24,.29,.36>] [1 rgb <.34,.38,.44>] } }] [.64 pigment { granite scale 60 color_map { [0 rgb <.28,.33,.42>] [1 rgb <.38,.42,.50>] } }] [.70 pigment { rgb <.88,.90,.94> }]
   } scale 330 translate -y*120
  }
  }
 sky_sphere {
  pigment {
   gradient y
   color_map { [0 rgb <.94,.80,.58>] [.10 rgb <.66,.74,.70>] [.30 rgb <.24,.46,.64>] [1 rgb <.07,.22,.45>] }
  }
  pigment {
   bozo scale <.55,.10,.55> turbulence .65 octaves 6 translate <.3,0,1.2>
   color_map { [.52 rgbt <1,1,1,1>] [.72 rgbt <1,.95,.86,.25>] [1 rgbt <1,.97,.92,.05>] }
  }
 }
#end
