// The view that is painted on the cabin's window, and real: mountains, a meadow, a path, a red house. An evening in July.
// Part: 0 all of it, 1 the door and its step, open by Door (0 to 1), 2 what grows right before us.
#include "functions.inc"
#include "kit.inc"
#ifndef (Part) #declare Part = 0; #end
#ifndef (Door) #declare Door = 0; #end
View(<0,2.1,0>, <0,4.3,30>, 61.93)
#declare Soft = function(Q) { min(1,max(0,Q))*min(1,max(0,Q))*(3-2*min(1,max(0,Q))) }
#declare PathX = function(z) { 2.2*exp(-z/4)-.6+3.6*Soft((z-14)/20) }
#declare LandY = function(x,z) { // it rises to the house, and falls to a valley behind it
 2.7*Soft((z-3)/32)-46*Soft((z-42)/90)-.0022*x*x+1.5*(f_noise3d(x*.05,3,z*.05)-.5)+.22*f_noise3d(x*.3,1,z*.3)
  -.10*max(0,1-abs(x-PathX(z))/.7)
}
#declare SunAt = vnormalize(<.30,.150,1>);   // where one sees it
#declare SunFrom = vnormalize(<.60,.31,1>);  // where it shines from: further aside, for the house's sake

// --- Light ---
light_source { SunFrom*900, rgb <1,.52,.20>*2.5 parallel point_at 0 }
light_source { <-200,300,-260>, rgb <.13,.165,.26> shadowless }
light_source { <60,40,-300>, rgb <.12,.07,.055> shadowless }

// --- Grass: blades that the sun shines through, dark at their feet ---
#local S = seed(2);
#macro Tuft(C, H, N)
 mesh {
  #for (I,0,N)
   #local A = rand(S)*2*pi; #local P = <rand(S)-.5,0,rand(S)-.5>*.42; #local L = H*(.35+.8*rand(S)); #local Lean = <cos(A)+.5,0,sin(A)>*(.05+.13*rand(S));
   #local W = <1,0,.6*rand(S)-.3>*.0042; #local M = P+Lean*.3+y*L*.6; #local T = P+Lean+y*L;
   triangle { P-W, P+W, M+W*.8 }
   triangle { P-W, M+W*.8, M-W*.8 }
   triangle { M-W*.8, M+W*.8, T }
  #end
  pigment { gradient y color_map { [0 rgb C*.07] [.40 rgb C*.36] [.75 rgb C*.80] [1 rgb C*<1.5,1.25,1.2>] } scale H*1.15 }
  finish { diffuse .95 }
  double_illuminate
 }
#end
#declare GrassColor = array[6] { <.05,.12,.035>, <.07,.16,.035>, <.11,.19,.045>, <.15,.20,.05>, <.22,.22,.085>, <.28,.23,.12> };
#declare Tufts = array[6] #for (K,0,5) #declare Tufts[K] = Tuft(GrassColor[K], .28+.05*mod(K*3,5), 34) #end
#declare Poppy = union {
 #for (I,0,4) sphere { 0, .05 scale <1,.34,.75> translate x*.034 rotate z*28 rotate y*I*72 } #end
 pigment { rgb <.55,.045,.02> }
 finish { diffuse 1 emission <.10,.008,.002> }
 }
#declare Daisy = sphere { 0, .034 scale <1,.4,1> pigment { rgb <.90,.80,.58> } finish { emission .12 } }

// --- The house ---
#declare HouseAt = <PathX(34)+.35,0,34.6>; #declare HouseY = LandY(HouseAt.x,34.4);
#declare Trim = <.80,.70,.54>;
#declare LampLight = pigment { spherical turbulence .12 color_map { [0 rgb <.62,.20,.035>] [.5 rgb <1.0,.44,.10>] [1 rgb <1.3,.80,.34>] } scale 1.5 }
#macro Casement(X, Y, Lit)
 #local S = seed(X*10+40);
 union {
  difference { box { <-.46,-.62,-.05>, <.46,.62,0> } box { <-.37,-.53,-1>, <.37,.53,1> } }
  box { <-.025,-.53,-.045>, <.025,.53,-.01> }
  box { <-.37,.06,-.045>, <.37,.10,-.01> }
  box { <-.55,-.76,-.16>, <.55,-.66,0> }
  box { <-.37,-.53,-.012>, <.37,.53,-.008>
   #if (Lit) pigment { LampLight scale .7 translate y*.1 } finish { diffuse .1 emission .62 }
   #else pigment { gradient y color_map { [0 rgb <.075,.05,.05>] [1 rgb <.02,.03,.055>] } scale 1.3 translate -y*.6 } finish { emission .8 } #end
  }
  #if (Part=0)
   box { <-.53,.62,-.10>, <.53,.70,0> } box { <-.60,.70,-.17>, <.60,.75,0> } // a small roof of its own
   #for (I,-1,1,2) // curtains
    prism { linear_spline 0, .006, 7, <.37,.53>, <.04,.53>, <.16,.20>, <.29,-.08>, <.24,-.53>, <.37,-.53>, <.37,.53> rotate -x*90 scale <I,1,1> translate -z*.014 pigment { rgb <.16,.13,.12>+Lit*<.46,.21,.03> } finish { emission .35 } }
   #end
   #if (Y<3) // geraniums
    box { <-.50,-.66,-.34>, <.50,-.46,-.14> pigment { rgb <.13,.20,.19> } }
    #for (I,0,26)
     sphere { <-.46+.92*rand(S),-.44+.17*rand(S),-.33+.15*rand(S)>, .045+.03*rand(S) pigment { #if (mod(I,3)) rgb <.08,.14,.038> #else rgb <.62,.05,.045> #end } }
    #end
   #end
  #end
  pigment { bozo turbulence .7 octaves 5 scale <.12,.4,.12> color_map { [.3 rgb Trim] [.65 rgb Trim*.88] [.80 rgb <.46,.38,.30>] } } translate <X,Y,0>
 }
#end
#declare HousePlace = transform { scale 1.12 rotate y*15 translate HouseAt+y*(HouseY+.3) }
#declare House = union {
 difference {
  union {
   box { <-3.1,-.8,0>, <3.1,3.1,6> }
   prism { linear_spline 0, 6, 4, <-3.1,3.09>, <3.1,3.09>, <0,5.35>, <-3.1,3.09> rotate -x*90 scale <1,1,-1> }
  }
  box { <-.52,.12,-1>, <.52,2.22,1.6> }
  // boards, each painted a little otherwise; sun and splashes have worn them, most at their feet
  pigment {
   function { select(abs(x/.235-floor(x/.235)-.5)-.435,1,.05)*min(.99,max(0,.26+.62*f_noise3d(floor(x/.235)*3.7,y*.35,2)+.34*(f_noise3d(x*16,y*1.7,z*16)-.5)+.30*exp(-max(0,y-.1)*2.2))) }
   color_map { [.06 rgb <.13,.017,.011>] [.30 rgb <.32,.036,.021>] [.52 rgb <.45,.058,.030>] [.72 rgb <.55,.095,.048>] [.84 rgb <.58,.17,.10>] [.95 rgb <.42,.27,.20>] }
  }
 }
 box { <-.6,.1,1.5>, <.6,2.3,1.55> pigment { LampLight translate <0,1.5,1.5> } finish { diffuse .1 emission 1.1 } }
 difference { box { <-.70,.05,-.06>, <.70,2.40,.02> } box { <-.52,0,-1>, <.52,2.22,1> } pigment { rgb Trim } }
 union {
  box { <0,.12,0>, <1.03,2.21,.05> pigment { rgb <.06,.15,.17> } }
  box { <.18,1.25,-.015>, <.85,2.0,.06> pigment { LampLight translate <.5,1.6,0> } finish { diffuse .1 emission .5*(1-Door) } }
  rotate y*104*Door translate <-.515,0,-.03>
 }
 Casement(-1.85, 1.45, 1) Casement(1.85, 1.45, 0) Casement(0, 3.75, 0)
 #for (I,-1,1,2)
  box { <0,-.09,-.55>, <4.35,.09,6.5> rotate z*-36.1 scale <I,1,1> translate y*5.42 pigment { rgb <.13,.055,.04> } }
  box { <0,-.13,-.58>, <4.35,.10,-.48> rotate z*-36.1 scale <I,1,1> translate y*5.40 pigment { rgb Trim } }
  box { <I*3.1-.09,-.8,-.04>, <I*3.1+.09,3.1,.05> pigment { rgb Trim } }
 #end
 union {
  box { <1.3,3.6,2.2>, <2.0,6.1,2.9> } box { <1.23,5.78,2.13>, <2.07,5.95,2.97> }
  pigment { brick pigment { rgb <.24,.17,.13> }, pigment { bozo scale .2 color_map { [.2 rgb <.20,.062,.040>] [.8 rgb <.37,.135,.080>] } } brick_size <.24,.115,.24> mortar .018 }
 }
 #if (Part=0) // what does not touch the door
  cylinder { <0,5.55,-.66>, <0,5.55,6.5>, .12 pigment { rgb <.19,.075,.048> } }
  #for (I,-1,1,2)
   #for (J,0,17) // tiles
    cylinder { <.10+J*.245,.12,-.64>, <.10+J*.245,.12,6.5>, .128 scale <1,.75,1> rotate z*-36.1 scale <I,1,1> translate y*5.43 pigment { bozo scale .3 color_map { [.3 rgb <.15,.058,.040>] [.8 rgb <.28,.115,.070>] } } }
   #end
   cylinder { <I*3.56,2.80,-.62>, <I*3.56,2.80,6.5>, .085 pigment { rgb <.30,.31,.29> } } // gutter and pipe
   cylinder { <I*3.52,2.76,-.30>, <I*3.22,2.45,-.10>, .045 pigment { rgb <.30,.31,.29> } } cylinder { <I*3.22,2.46,-.10>, <I*3.22,-.6,-.10>, .045 pigment { rgb <.30,.31,.29> } }
  #end
  box { <-3.16,-.8,-.05>, <3.16,.02,5> pigment { crackle scale .3 color_map { [0 rgb <.10,.09,.08>] [.1 rgb <.30,.27,.24>] [1 rgb <.38,.34,.29>] } } }
  box { <-1.3,-.9,-1.45>, <1.3,-.14,-.9> pigment { rgb <.38,.34,.28> } }
  union { // a bench in the evening sun
   #for (I,0,2) box { <1.20,.40,-.62+I*.15>, <2.75,.45,-.50+I*.15> } #end
   #for (I,0,1) box { <1.30+I*1.25,-.6,-.60>, <1.40+I*1.25,.40,-.22> } #end
   pigment { bozo turbulence .8 scale <.4,.05,.1> color_map { [.4 rgb <.30,.40,.40>] [.7 rgb <.42,.40,.34>] } }
  }
 #end
 box { <-1,-.6,-.9>, <1,.08,0> pigment { rgb <.36,.32,.27> } }
 // what falls out of the door
 #if (Door>0) light_source { <0,1.75,1.2>, rgb <1,.50,.16>*3.2*Door fade_distance 1.6 fade_power 2 } #end
 transform HousePlace
}

// --- Trees: boughs that fork, and clumps of leaves at their ends, with sky between them ---
#if (Part=0) // they take time
#macro Clump(Kind, N)
 #local S = seed(Kind);
 mesh {
  #for (I,0,N)
   #local D = vnormalize(<rand(S)-.5,rand(S)-.42,rand(S)-.5>); #local P = D*<1,.62,1>*pow(rand(S),.45)*(.72+.38*sin(D.x*5+Kind)*sin(D.z*4+D.y*3));
   #local V = vnormalize(<rand(S)-.5,.5*rand(S)-.35,rand(S)-.5>)*(.10+.07*rand(S)); #local W = vnormalize(vcross(V,<rand(S)-.5,1,rand(S)-.5>))*.045;
   #local Q = vnormalize(D+vnormalize(vcross(V,W))*.7);
   smooth_triangle { P, Q, P+V*.5+W, Q, P+V, Q }
   smooth_triangle { P, Q, P+V*.5-W, Q, P+V, Q }
  #end
  double_illuminate
 }
#end
#declare Greens = array[5] { <.065,.105,.032>, <.110,.165,.040>, <.175,.215,.050>, <.26,.27,.062>, <.40,.34,.080> };
#declare ClumpForms = array[3]; #for (K,0,2) #declare ClumpForms[K] = Clump(3+K*5, 900-K*140) #end
#declare Clumps = array[15];
#for (K,0,14)
 #declare Clumps[K] = object {
  ClumpForms[mod(K,3)]
  pigment { bozo scale .16 color_map { [.25 rgb Greens[int(K/3)]*.72] [.75 rgb Greens[int(K/3)]*1.25] } } finish { diffuse 1.1 }
 }
#end
#macro Leafy(P, Size, Light) // Light: 0 inside, 1 at the top
 object {
  Clumps[3*int(min(4.9,max(0,4.2*Light+1.6*rand(S)-.6)))+int(rand(S)*2.99)]
  rotate <24*(rand(S)-.5),360*rand(S),24*(rand(S)-.5)> scale Size*(.75+.5*rand(S)) translate P
 }
#end
#declare Bark = texture {
 pigment { bozo turbulence .6 scale <.012,.10,.012> color_map { [.3 rgb <.045,.030,.022>] [.8 rgb <.125,.085,.055>] } }
 normal { bumps .6 scale <.008,.06,.008> }
}
#macro Grow(P, Along, L, R, Forks)
 #local Q = P; #local D = Along;
 #for (K,0,2) // it bends on its way
  #local D = vnormalize(D+<rand(S)-.5,.6*rand(S)-.14,rand(S)-.5>*.42); #local Next = Q+D*L/3;
  cone { Q, R*(1-.14*K), Next, R*(.86-.14*K) texture { Bark } } sphere { Next, R*(.86-.14*K) texture { Bark } }
  #local Q = Next;
 #end
 #if (Forks)
  #local Turn = 2*pi*rand(S); #local Aside = vnormalize(vcross(D,<.3,.2,1>)); #local Other = vcross(D,Aside);
  #for (K,0,2)
   #local A = Turn+K*2.1+.5*rand(S);
   Grow(Q, vnormalize(D+(Aside*cos(A)+Other*sin(A))*(.70+.35*rand(S))+y*.22), L*(.60+.22*rand(S)), R*.52, Forks-1)
  #end
  #if (Forks=1) Leafy(Q, .085, .2) #end
 #else
  Leafy(Q, .108, (Q.y-.42)*2.1)
  #if (rand(S)<.75) Leafy(Q+<rand(S)-.5,.3*rand(S)-.25,rand(S)-.5>*.17, .078, (Q.y-.45)*2.1) #end
 #end
#end
#macro Tree(X, Z, H, Kind)
 #local S = seed(Kind*7+int(abs(X))+2);
 union {
  cone { -y*.1, .046, y*.03, .034 texture { Bark } } cone { y*.03, .034, <.008,.335,0>, .022 texture { Bark } }
  #for (I,0,8) // the lower, the flatter
   #local A = I*2.4+Kind+.5*rand(S); #local Up = .26+.27*I;
   Grow(<.008*(.6+.05*I),.215+.015*I,0>, vnormalize(<cos(A),Up,sin(A)>), .205+.0085*I, .0145, 2)
  #end
  #if (Kind=0) // the bough with the swing
   cone { <.005,.27,0>, .015, <.15,.435,.03>, .010 texture { Bark } } cone { <.15,.435,.03>, .010, <.33,.50,.035>, .005 texture { Bark } }
   Leafy(<.34,.51,.03>, .09, .4) Leafy(<.27,.54,.06>, .07, .2)
  #end
  scale H translate <X,LandY(X,Z),Z>
 }
#end
#macro Lilac(N) // a round bush, 1 high, in bloom
 union {
  #for (I,0,N)
   #local A = I*2.4; #local U = (I+.5)/(N+1); #local P = <cos(A)*sqrt(1-U*U),U*1.05-.15,sin(A)*sqrt(1-U*U)>*(.62+.25*rand(S));
   Leafy(P, .34, U*.6)
   #if (mod(I,2)) cone { P*1.22, .055, P*1.22+<.03,.16,-.02>, .01 pigment { granite scale .05 color_map { [.2 rgb <.20,.10,.26>] [.8 rgb <.46,.28,.48>] } } } #end
  #end
 }
#end
#end

#switch (Part)
#case (1)
 object { House clipped_by { union { box { <-1,.12,-.07>, <.95,2.42,1.7> } box { <-1,.12,-1.1>, <.54,2.24,-.07> } transform HousePlace } } }
 box { // the haze before it, as thick as the fog of all of it is there; on nothing it is not seen
  <-.80,.05,-1.11>, <1.11,2.34,-1.1> pigment { rgbt <1750,1050,700,.99999> } finish { diffuse 0 emission 1 } no_shadow transform HousePlace
 }
#break
#case (2)
 #for (I,0,130)
  #local X = select(mod(I,2)-.5,-1,1)*(.85+1.8*pow(rand(S),.7)); #local Z = 3.7+.9*rand(S);
  object { Tufts[int(rand(S)*5.9)] scale <1,1.7+rand(S),1> rotate y*50*(rand(S)-.5) translate <X,.36+.24*abs(X)+.15*rand(S),Z> }
 #end
#break
#case (0)
 object { House }
 // the ground, finer towards the eye
 #local N = 150; #local M = 260;
 mesh2 {
  vertex_vectors { (N+1)*(M+1) #for (J,0,M) #local Z = 2*pow(65,J/M); #for (I,0,N) #local X = (I/N*2-1)*1.1*Z; , <X,LandY(X,Z),Z> #end #end }
  normal_vectors {
   (N+1)*(M+1)
   #for (J,0,M)
    #local Z = 2*pow(65,J/M);
    #for (I,0,N) #local X = (I/N*2-1)*1.1*Z; , vnormalize(<LandY(X-.1,Z)-LandY(X+.1,Z),.2,LandY(X,Z-.1)-LandY(X,Z+.1)>) #end
   #end
  }
  face_indices { 2*N*M #for (J,0,M-1) #for (I,0,N-1) #local K = J*(N+1)+I; , <K,K+N+1,K+1>, <K+1,K+N+1,K+N+2> #end #end }
  pigment {
   function { min(1,abs(x-PathX(z)+.3*(f_noise3d(x*3,2,z*2)-.5)+.22*(f_noise3d(x*17,2,z*11)-.5))/1.1) }
   pigment_map {
    [.46 granite scale .5 color_map { [.1 rgb <.33,.23,.14>] [.6 rgb <.47,.33,.20>] [1 rgb <.54,.38,.25>] }]
    [.52 bozo scale <7,7,3> turbulence .8 octaves 5 color_map { [.2 rgb <.07,.12,.03>] [.5 rgb <.13,.16,.035>] [.8 rgb <.24,.21,.07>] }]
   }
  }
  finish { diffuse 1 }
 }
 // its grass grows in drifts
 #for (I,0,15000)
  #local Z = 2.6*pow(17,rand(S)); #local X = (rand(S)*2-1)*Z*.72;
  #local Off = abs(X-PathX(Z))-.62;
  #if (Off>.25*rand(S)-.04)
   #local K = int(min(5,max(0,9*(f_noise3d(X*.16,8,Z*.10)-.5)+1.2+3*rand(S))));
   object { Tufts[K] scale (.7+.6*rand(S))*(1+Z*.012)*min(1,.50+.9*Off) rotate y*50*(rand(S)-.5) translate <X,LandY(X,Z)-.02,Z> no_shadow }
  #end
 #end
 #for (I,0,1300)
  #local Z = 3.2*pow(12,rand(S)); #local X = (rand(S)*2-1)*Z*.72;
  #if (abs(X-PathX(Z))>.8 & f_noise3d(X*.30,5,Z*.16)>.55)
   object { #if (rand(S)<.65) Poppy #else Daisy #end rotate <25*rand(S)-30,360*rand(S),0> scale .55+.45*rand(S) translate <X,LandY(X,Z)+.30+.16*rand(S),Z> no_shadow }
  #end
 #end
 Tree(-8.6, 21, 8.6, 0) Tree(16.2, 38, 5.6, 1) Tree(-3.4, 43, 6.4, 2) Tree(-15, 40, 6.5, 1) Tree(20.5, 45, 6, 2)
 // lilac at the house
 #for (I,0,2)
  object { Lilac(34) rotate y*I*99 scale <1.5,1.25,1.2>*(1-.2*I) translate <HouseAt.x+select(I-1,-4.1,3.9,5.3),HouseY+1-.2*I,HouseAt.z+.9*I> }
 #end
 // a swing, on which eleven took turns
 #for (I,0,1) cylinder { <-6.9+I*.46,LandY(-6.7,21)+.6,21>, <-6.95+I*.5,LandY(-6.7,21)+4,21.3>, .014 pigment { rgb <.20,.14,.08> } } #end
 box { <-6.98,.56,20.88>, <-6.36,.60,21.12> translate y*LandY(-6.7,21) pigment { rgb <.30,.17,.09> } }
 // a fence, as far as somebody had wood
 #for (I,0,11)
  #local X = HouseAt.x-17+I*1.15;
  cylinder { <X,LandY(X,33)-.2,33>, <X,LandY(X,33)+1.05,33>, .055 pigment { rgb Trim*.6 } }
  #if (I<11)
   #for (J,0,1) cylinder { <X-.1,LandY(X,33)+.45+J*.38,33>, <X+1.2,LandY(X+1.15,33)+.45+J*.38,33>, .032 pigment { rgb Trim*.6 } } #end
  #end
 #end
 // mountains, far in the haze
 height_field {
  function 800, 400 {
   (.28+.22*f_ridged_mf(x*4.4+1.7,1.7,y*3,.85,2.2,6,1,2.1,0)+.05*(f_ridged_mf(x*19,5,y*15,.9,2.2,6,1,2,0)-1))*pow(sin(pi*min(1,y*1.1)),.7)
  }
  smooth translate <-.5,0,0> scale <1700,520,500> translate <-60,-150,420>
  pigment { gradient y turbulence .04 color_map { [.3 rgb <.07,.09,.13>] [.50 rgb <.10,.11,.19>] [.60 rgb <.40,.38,.52>] } scale 450 translate -y*150 }
  finish { diffuse .6 }
  no_shadow
 }
 fog { fog_type 2 distance 175 color rgb <.66,.36,.20> fog_offset -22 fog_alt 18 }
 #local SunX = SunAt.x; #local SunY = SunAt.y; #local SunZ = SunAt.z;
 sky_sphere {
  pigment { gradient y color_map { [0 rgb <.62,.32,.17>] [.13 rgb <.40,.25,.21>] [.28 rgb <.13,.165,.24>] [.6 rgb <.03,.07,.15>] } }
  pigment {
   bozo scale <.50,.035,.50> turbulence <.5,.12,.5> octaves 5 omega .55 translate <.3,0,1.2> // a few thin ones, lit from below
   color_map { [.56 rgbt <.9,.46,.28,1>] [.80 rgbt <.95,.50,.29,.55>] [1 rgbt <1.1,.64,.38,.35>] }
  }
  pigment {
   function { min(.99,acos(min(1,x*SunX+y*SunY+z*SunZ))) }
   color_map { [0 rgb <3,2.4,1.5>] [.018 rgb <3,2.2,1.2>] [.026 rgbt <1.3,.75,.32,.30>] [.12 rgbt <1,.52,.20,.62>] [.5 rgbt <.8,.40,.16,1>] }
  }
 }
#break
#end
