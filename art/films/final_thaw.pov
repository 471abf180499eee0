// Dawn and thaw outside the train. Part 0: the mountain that it leaves, and a lake without ice; 1 what passes near: firs, and the wires that hum again;
// 2 copses on the shore.
#include "functions.inc"
#include "kit.inc"
#include "intro_valley.inc"
#ifndef (Part) #declare Part = 0; #end
#ifndef (Firs) #declare Firs = 6; #end // which firs
#if (Part=0)
 View(<-20,16,20>, <10,-22,400>, 74)
 height_field {
  function 1000, 800 { (MountainY((x-.5)*1000,(1-y)*700+250)+4*f_noise3d(x*60,2,y*45)+1.6*f_noise3d(x*240,2,y*180))/300 }
  smooth translate <-.5,0,0> scale <1000,300,700> translate <0,-9,250>
  texture {
   gradient y turbulence .05 octaves 4
   texture_map {
    [.18 pigment { bozo scale 7 turbulence .8 octaves 5 color_map { [.35 rgb <.075,.070,.035>] [.60 rgb <.11,.085,.050>] [.66 rgb <.50,.50,.56>] } }]
    [.34 slope { y, 0, 1 }
     texture_map {
      [.50 pigment { granite scale 60 color_map { [0 rgb <.05,.045,.055>] [1 rgb <.15,.12,.12>] } }]
      [.66 pigment { rgb <.62,.62,.70> } finish { diffuse .9 }]
     }
    ]
   }
   scale 160
  }
 }
 #local S = seed(2); // the wood at its foot
 union {
  #for (I,0,7000)
   #local Z = 235+150*pow(rand(S),1.3); #local X = (rand(S)-.5)*Z*1.7; #local Y = MountainY(X,Z)-8.6; #local H = 5+5*rand(S);
   #if (Y<24+14*rand(S)) cone { <X,Y,Z>, H*.2, <X,Y+H,Z>, 0 } #end
  #end
  pigment { rgb <.035,.05,.045> } no_shadow // long ones would smear over the slope
 }
 box { // the lake
  <-900,-12,60>, <900,-5,262>
  pigment { rgb <.02,.03,.04> } normal { bumps .035 scale <9,1,1.4> } finish { diffuse .3 reflection { .55, .95 } }
 }
 box { // its shore: the last snow
  <-900,-12,0>, <900,-4.6,74>
  pigment { bozo scale <9,9,4> turbulence .7 octaves 5 color_map { [.3 rgb <.09,.085,.04>] [.58 rgb <.14,.11,.06>] [.64 rgb <.50,.50,.56>] } }
 }
 light_source { <-600,150,-130>, rgb <1,.44,.20>*2.3 parallel point_at 0 }
 light_source { <0,400,-300>, rgb <.07,.10,.21> shadowless }
 fog { fog_type 2 distance 250 color rgb <.48,.26,.21> fog_offset -5 fog_alt 11 }
 #local SunAt = vnormalize(<-.62,.05,1>); #local SunX = SunAt.x; #local SunY = SunAt.y; #local SunZ = SunAt.z;
 sky_sphere {
  pigment { gradient y color_map { [0 rgb <.52,.27,.18>] [.12 rgb <.30,.19,.22>] [.26 rgb <.10,.12,.21>] [.6 rgb <.025,.05,.12>] } }
  pigment { bozo scale <.5,.05,.5> turbulence .7 octaves 5 color_map { [.50 rgbt <.8,.36,.25,1>] [.85 rgbt <.85,.38,.25,.25>] } }
  pigment { function { min(.99,acos(min(1,x*SunX+y*SunY+z*SunZ))) } color_map { [0 rgbt <1.4,.85,.42,.1>] [.2 rgbt <1.1,.55,.24,.5>] [.75 rgbt <.9,.42,.2,1>] } }
 }
#else
 #declare Away = (Part=2);
 View(<0,1.6,select(-Away,-40,-10)>, <0,1.6,0>, 61.93)
 // --- Spruces: a bough is a stem with hanging twigs, and each twig is two rows of needles ---
 #local S = seed(31+Firs);
 #macro Needled(A, B, Long) // from A to B
  #local N = int(vlength(B-A)/.016)+2; #local D = vnormalize(B-A); #local Aside = vnormalize(vcross(D,<.2,1,.1>));
  #for (I,0,N)
   #local P = A+(B-A)*I/N; #local L = Long*(1-.5*I/N)*(.7+.6*rand(S));
   #for (J,-1,1,2) triangle { P-D*.006, P+D*.006, P+D*L*.8+Aside*J*L+y*L*(.5*rand(S)-.35) } #end
  #end
  triangle { A-Aside*.005, A+Aside*.005, B }
 #end
 #macro Bow(U) <U,.10*U-.62*U*U+.26*U*U*U*U,.03*sin(U*5)> #end
 #declare Boughs = array[5];
 #for (K,0,4)
  #declare Boughs[K] = mesh {
   #for (I,0,42)
    #local U = .10+.90*I/43+.02*rand(S); #local P = Bow(U); #local L = (.30*pow(1-U,.6)+.05)*(.6+.7*rand(S));
    Needled(P, P+<.55,-.30-.35*rand(S),select(mod(I,2)-.5,-1,1)*(.75+.3*rand(S))>*L, .046)
   #end
   #for (I,0,9) Needled(Bow(I/10), Bow((I+1)/10), .050) #end
   double_illuminate
  }
 #end
 #macro Spruce(H)
  #local Leans = .02*H*(rand(S)-.5); #local Thin = .75+.5*rand(S);
  union {
   cone { -y*.5, H*.011, <Leans,H*.97,0>, .004 texture { pigment { rgb <.075,.050,.036> } } }
   #for (I,0,int(70+H*34))
    #local T = pow((I+rand(S))/(71+H*34), .92); #local Reach = H*(.205*pow(1-T,.85)*min(1,.55+T*6)+.020)*(.55+.75*rand(S))*Thin;
    #if (rand(S)>.10*(T<.5)) // some have broken off
     object {
      Boughs[int(rand(S)*4.99)] scale <1,.9+.5*rand(S),.9>*Reach rotate <20*(rand(S)-.5),0,34*T-14+14*(rand(S)-.5)>
      rotate y*(I*137.5+50*rand(S)) translate <Leans*T*T,H*(.03+.95*T),0>
     }
    #end
   #end
   #for (I,0,3) object { Boughs[I] scale H*.022 rotate <0,I*90,62> translate <Leans,H*.96,0> } #end
   texture { Needles }
  }
 #end
 #declare Needles = texture {
  #if (Away) pigment { bozo scale .5 color_map { [.3 rgb <.070,.054,.054>] [.8 rgb <.110,.084,.074>] } } finish { diffuse .6 emission .6 } // in haze
  #else pigment { bozo scale .5 color_map { [.3 rgb <.030,.044,.030>] [.8 rgb <.070,.080,.040>] } } finish { diffuse .9 } #end
 }
 #if (Away)
  #for (I,0,33)
   #local X = -23+46*(I+.6*rand(S))/34; #local Dense = f_noise3d(X*.16,Firs,3);
   #if (Dense>.42) object { Spruce(2+6.5*rand(S)*Dense) translate <X,-1.5,1+5*rand(S)> } #end
  #end
 #else
  #for (I,0,6) // tall ones, and small ones about their feet
   #local Tall = (mod(I*3+Firs,7)<2);
   object { Spruce(select(-Tall, 5.0+1.4*rand(S), 1.5+1.5*rand(S))) translate <-5.2+I*1.5+.9*rand(S),-1.7,.3+2.2*rand(S)> }
  #end
  // a pole, and wires that go on in the next picture
  union {
   cylinder { <2,-3,0>, <2,3.1,0>, .045 }
   #for (J,0,1)
    #local Y = 2.9-J*.34;
    cylinder { <1.6,Y,0>, <2.4,Y,0>, .026 }
    #for (I,0,23)
     #local A = mod(I+8,24)/24; #local B = A+1/24;
     cylinder { <-6+I/2,Y+.13-1.5*A*(1-A),0>, <-5.5+I/2,Y+.13-1.5*B*(1-B),0>, .007 }
    #end
   #end
   pigment { rgb <.09,.06,.045> }
  }
 #end
 light_source { <-40,9,26>, rgb <1,.55,.28>*5 }
 light_source { <0,40,-30>, rgb <.20,.22,.34> shadowless }
#end
