// Dawn and thaw outside the train. Part 0: the mountain that it leaves, and a lake without ice; 1 what passes near: firs, and the wires that hum again.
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
 View(<0,1.6,-10>, <0,1.6,0>, 61.93)
 #declare FirNeedles = texture { pigment { bozo scale .3 color_map { [.3 rgb <.035,.050,.036>] [.8 rgb <.085,.095,.055>] } } finish { diffuse .9 } }
 #declare FirSnow = FirNeedles;
 #local S = seed(Firs);
 #for (I,0,8)
  #local H = 2.2+3.4*rand(S)*rand(S)+1.2*(mod(I,3)=0);
  object { Fir(H) translate <-5.1+I*1.22+.5*rand(S)-.6*(mod(I,3)=1),-1.7,.3+2*rand(S)> }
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
 light_source { <-40,9,26>, rgb <1,.55,.28>*5 }
 light_source { <0,40,-30>, rgb <.20,.22,.34> shadowless }
#end
