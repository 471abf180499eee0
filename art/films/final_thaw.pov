// Dawn and thaw outside the train. Part 0: the mountain that it leaves, 1 what passes near.
#include "functions.inc"
#include "kit.inc"
#include "intro_valley.inc"
#ifndef (Part) #declare Part = 0; #end
#if (Part=0)
 View(<-30,18,20>, <6,50,500>, 50)
 height_field {
  function 900, 700 { (MountainY((x-.5)*1000,(1-y)*700+250)+4*f_noise3d(x*60,2,y*45)+1.6*f_noise3d(x*240,2,y*180))/300 }
  smooth translate <-.5,0,0> scale <1000,300,700> translate <0,-9,250>
  texture {
   gradient y
   texture_map {
    [.0 pigment {
     bozo scale 9 turbulence .8 octaves 5
     color_map { [.3 rgb <.16,.17,.07>] [.55 rgb <.24,.21,.10>] [.62 rgb <.62,.62,.62>] [.7 rgb <.20,.20,.09>] }
    } ] [.30 pigment { bozo scale 12 turbulence 1 octaves 5 color_map { [.3 rgb <.16,.14,.12>] [.5 rgb <.66,.66,.68>] } }] [.6 pigment { rgb <.74,.75,.80> }]
   } scale 160
  }
  }
 #local S = seed(2);
 union {
  #for (I,0,2600)
   #local Z = 235+150*pow(rand(S),1.3); #local X = (rand(S)-.5)*Z*1.7; #local Y = MountainY(X,Z)-8.6;
   #local H = 5+5*rand(S);
   #if (Y<24+14*rand(S)) cone { <X,Y,Z>, H*.2, <X,Y+H,Z>, 0 } #end
  #end
  pigment { rgb <.07,.10,.055> }
 }
 box {
  <-900,-12,20>, <900,-4.5,300>
  texture {
   pigment {
    bozo scale <30,9,9> turbulence .7 octaves 5
    color_map { [.3 rgb <.20,.21,.08>] [.6 rgb <.26,.24,.12>] [.68 rgb <.7,.69,.68>] }
   }
  }
 }
 light_source { <-600,110,120>, rgb <1,.50,.24>*1.25 parallel point_at 0 } light_source { <0,400,-200>, rgb <.10,.13,.22> shadowless }
 sky_sphere {
  pigment {
   gradient y
   color_map { [0 rgb <.95,.50,.24>] [.10 rgb <.72,.40,.32>] [.28 rgb <.30,.32,.45>] [1 rgb <.07,.15,.34>] }
  }
  pigment {
   bozo scale <.5,.05,.5> turbulence .7 octaves 5
   color_map { [.45 rgbt <1,.6,.5,1>] [.85 rgbt <.95,.50,.36,.25>] }
  }
 }
 fog { fog_type 2 distance 900 color rgb <.80,.48,.36> fog_offset 0 fog_alt 24 }
#else
 View(<0,1.6,-10>, <0,1.6,0>, 61.93)
 #local S = seed(6);
 #for (I,0,10) #local X = -6+I*1.25+rand(S); #local H = 3.2+2.6*rand(S); // firs, and between them birches that are not green yet
  #if (mod(I,3)=1)
   union {
    cylinder { 0, y*H, .05 }
    #for (K,0,22)
     #local Y = H*(.35+.6*K/22);
     cone { y*Y, .02, <cos(K*2.4)*(H-Y+.3)*.34,Y+.75,sin(K*2.4)*.4>, .004 }
    #end
    pigment { rgb <.20,.17,.15> } translate <X,-2,1.5>
   }
  #else
  union {
   #for (K,0,13)
    #local T = K/14; #local R = (1-T)*H*.20+.05;
    #for (J,0,8)
     cone {
      <0,H*(.16+.84*T)+.42,0>, .02, <cos(J*.7+K)*R*(.8+.4*rand(S)),H*(.16+.84*T)-.16*rand(S),sin(J*.7+K)*R>, .085
     }
    #end
   #end
   cylinder { 0, y*H*.3, .07 }
   pigment { rgb <.045,.065,.04> } translate <X,-2,rand(S)*2>
  }
  #end #end
 box {
  <-40,-4,-1>, <40,-1.95,6>
  pigment {
   bozo scale <2.4,1,.8> turbulence .6 octaves 4
   color_map { [.42 rgb <.17,.15,.06>] [.6 rgb <.22,.20,.09>] [.64 rgb <.66,.62,.62>] }
  }
 }
 light_source { <-40,14,20>, rgb <1,.6,.35>*1.2 }
#end
