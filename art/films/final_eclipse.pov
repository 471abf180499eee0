// Behind those at the bomb: the black ball, and its light in the mist. Part: 0 that, 1 the bomb before it, 2 its seconds. Time: of the mist, in seconds
#include "final_stand.inc"
#ifndef (Part) #declare Part = 0; #end
#ifndef (Time) #declare Time = 0; #end
#ifndef (Second) #declare Second = 52; #end
#if (Part)
 #declare Lid = 0;
 #declare Calm = 2;
 #include "core.inc"
 Stand(Near)
#else
 #include "kit.inc"
 #include "artifact.inc"
 #include "luggage.inc"
 #include "bicycle.inc"
 View(0, z, 61.93)
#end
#switch (Part)
 #case (0)
  // Brightness, where X, Y are counted from the ball's middle, and its edge is at R 1
  #declare Streams = function(x,y,r) { // long and short ones, as round a sun that is covered
   pow(f_noise3d(x/r*3.1+7, y/r*3.1+4, r*.10-Time*.016), 2)*2.1+.6*pow(f_noise3d(x/r*11, y/r*11, r*.35+3-Time*.05), 2)
  }
  #declare Clouds = function(x,y) { f_noise3d(x*.45+3, y*.75, 2+Time*.02)*.6+f_noise3d(x*1.1, y*1.9, 5+Time*.03)*.28+f_noise3d(x*2.6, y*4.4, 8+Time*.04)*.12 }
  #declare Light = function(x,y,r) {
   select(r-1, .95*exp((r-1)/.014),
    .62*exp(-(r-1)/.05)+.60*exp(-(r-1)/.95)*(.40+Streams(x,y,r))+.36*exp(-(r-1)/3.4)*(.30+1.4*Clouds(x,y)))
  }
  disc {
   0, z, 9
   pigment {
    function { min(.999, Light(x,y,sqrt(x*x+y*y)+.0001)) }
    color_map {
     [0 rgb 0] [.10 rgb <.020,.014,.018>] [.25 rgb <.10,.066,.075>] [.45 rgb <.30,.215,.215>] [.7 rgb <.60,.49,.455>] [.88 rgb <.78,.70,.65>]
     [1 rgb <.98,.93,.88>]
    }
   }
   finish { diffuse 0 emission 1 } scale .115 translate <.025,.165,1>
  }
  #if (!Near) // what never landed
   #macro Hung(X, Y, Size, Turn) scale Size*.04 rotate Turn+<.5,.8,.3>*Time translate <X,Y,.95> #end
   union {
    object { Bicycle(<.05,.09,.08>) translate -y*.5 Hung(.335, .205, 1.05, <10,25,-24>) }
    object { AnyChair(<.12,.06,.035>, 0) translate <-.2,-.45,-.2> Hung(-.27, .19, 1.3, <20,-35,38>) }
    object { Suitcase(.62,.42,.18, <.11,.045,.025>) translate <-.3,-.2,-.1> Hung(.20, .235, 1.1, <-20,28,-16>) }
    #local S = seed(3);
    #for (I,0,17) union { ArtifactLeaf(I) Hung((mod(I*.618034,1)-.5)*.9, .13+.17*rand(S), .7+.9*rand(S), 360*<rand(S),rand(S),rand(S)>) } #end
    no_shadow
   }
   light_source { <.025,.3,.2>, rgb ArtifactPearl*.22 shadowless }
  #end
 #break
 #case (1)
  object {
   CoreBomb clipped_by {
    box { <-.174,-.061,-.2>, <.1749,.061,-.02002> inverse transform CoreClockAt } // for its seconds
    box { <.16,.45,0>, <.30,.64,CoreFront-.026> inverse }
   }
  }
  union { // its lever is pulled
   cone { <.23,.26,CoreFront>, .014, <.23,.28,CoreFront-.11>, .018 texture { Polished } }
   sphere { <.23,.283,CoreFront-.135>, .043 Plastic(<.5,.02,.014>) }
  }
  object { Drawing("bomb_wires.svg", .52, .325) translate <-.575,.15,CoreFront-.004> }
  object { CoreGallery texture { pigment { granite scale .07 color_map { [.2 rgb .010] [.8 rgb <.045,.036,.036>] } } finish { diffuse .8 } } }
  light_source { <-.30,.98,CoreFront-.3>, rgb <1,.07,.03>*.35 fade_distance .2 fade_power 2 shadowless }
  #for (S,-1,1,2) light_source { <S*.4,.5,1>*99, rgb ArtifactPearl*3 parallel point_at 0 } #end
  light_source { <-1.6,2.9,2.6>, rgb <.62,.60,.75>*.10 fade_distance 2.4 fade_power 2 shadowless }
 #break
 #case (2)
  text {
   ttf "cyrvetic.ttf", str(Second,-2,0), .002, 0 scale <.150,.150,1> translate <-.083,-.052,-.023>
   pigment { rgb <1,.06,.03> }
   finish { diffuse 0 emission 1.8 } transform CoreClockAt
  }
 #break
#end
