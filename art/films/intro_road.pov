// A road through a valley at dusk, in layers: Part 0 the mountain and the sky, 1 the road, 2 firs nearby,
// 3 the way before the car's lamps, 4 the mountain at nightfall.
#include "functions.inc"
#include "kit.inc"
#include "intro_valley.inc"
#ifndef (Part) #declare Part = 0; #end
#declare Up = select(Part-2.5, 5, 1.35);   // the eye's height above the road
#if (Part=4) View(<-30,16,20>, <6,52,500>, 44) #else View(<0,Up,0>, <0,Up,10>, 61.93) #end
#declare Bend = function(z) { 26*Soft((z-95)/150)-1.2*sin(z*.03)*Soft(z/60) }

// --- The ground: two ruts, banks that the plough threw up, rolling snow beyond ---
#declare RoadY = function(x,z) {
 .03*f_noise3d(x*3,1,z*1.1) - .07*Soft(1-abs(abs(x)-.78)/.24)*(.6+.5*f_noise3d(x,3,z*.4))
  + .75*Soft((abs(x)-2.4)/1.1)*(.5+.8*f_noise3d(x*.8,5,z*.55)) + Soft((abs(x)-4)/14)*(1.2+3.2*f_noise3d(x*.09,2,z*.06))
}
#macro Land(X0, X1, Z0, Z1, NX, NZ) // finer towards the eye
 mesh2 {
  vertex_vectors {
   (NX+1)*(NZ+1)
   #for (J,0,NZ)
    #local Z = Z0*pow(Z1/Z0,J/NZ);
    #for (I,0,NX) #local T = I/NX*2-1; #local X = (T*.12+T*T*T*.88)*X1; , <X+Bend(Z),RoadY(X,Z),Z> #end
   #end
  }
  normal_vectors {
   (NX+1)*(NZ+1)
   #for (J,0,NZ)
    #local Z = Z0*pow(Z1/Z0,J/NZ);
    #for (I,0,NX)
     #local T = I/NX*2-1; #local X = (T*.12+T*T*T*.88)*X1;
     , vnormalize(<RoadY(X-.06,Z)-RoadY(X+.06,Z),.12,RoadY(X,Z-.06)-RoadY(X,Z+.06)>)
    #end
   #end
  }
  face_indices { 2*NX*NZ #for (J,0,NZ-1) #for (I,0,NX-1) #local K = J*(NX+1)+I; , <K,K+NX+1,K+1>, <K+1,K+NX+1,K+NX+2> #end #end } texture { Snow } }
#end
#declare Trees = array[5] #for (I,0,4) #declare Trees[I] = Fir(9+I); #end
#macro Forest(Z0, Z1, N, Near, Deep) #local S = seed(31+N);
 #for (I,0,N-1) #local Z = Z0*pow(Z1/Z0,rand(S)); #local Hand = select(rand(S)-.5,-1,1); #local X = Hand*(Near+Deep*pow(rand(S),1.4)*(1+Z/80));
  object { Trees[mod(I,5)] scale .75+.6*rand(S) rotate y*360*rand(S) translate <X+Bend(Z),RoadY(X,Z)-.2,Z> } #end
#end
#declare Poles = union {
 #for (I,0,9)
  #local Z = 14+I*22;
  cylinder { <3.1+Bend(Z),0,Z>, <3.1+Bend(Z),1.7,Z>, .035 pigment { rgb <.5,.06,.03> } }
  cylinder { <3.1+Bend(Z),1.35,Z>, <3.1+Bend(Z),1.55,Z>, .037 pigment { rgb .7 } }
 #end
}

#if (Part=4)
 light_source { <-500,210,-60>, rgb <.15,.20,.33> parallel point_at 0 }
 light_source { <600,90,500>, rgb <.34,.13,.06> parallel point_at <0,60,520> }
 light_source { <0,400,0>, rgb <.018,.028,.052> shadowless }
#end
#if (Part<3)
 light_source { <-300,170,-120>, rgb <.10,.15,.27> parallel point_at 0 }
 light_source { <150,60,400>, rgb <.16,.085,.06> parallel point_at 0 }   // what is left of the sun, from beyond
 light_source { <0,400,0>, rgb <.035,.05,.085> shadowless }
#end
#switch (Part)
#case (0) #case (4)
 height_field {
  function 1400, 1400 {
   (MountainY((x-.5)*1000,(1-y)*700+250)+4*f_noise3d(x*60,2,y*45)+1.6*f_noise3d(x*240,2,y*180))/300
  } smooth translate <-.5,0,0> scale <1000,300,700> translate <0,-9,250>
  texture {
   slope { y, 0, 1 }
   texture_map {
    [.56 pigment {
     granite scale 60
     color_map { [0 rgb <.03,.034,.042>] [1 rgb <.10,.10,.11>] }
    } ] [.70 pigment { rgb <.66,.73,.83> } finish { diffuse .9 }]
   }
  }
  }
 #local S = seed(2); // the wood at its foot
 union {
  #for (I,0,2600)
   #local Z = 235+150*pow(rand(S),1.3); #local X = (rand(S)-.5)*Z*1.7; #local Y = MountainY(X,Z)-8.6;
   #local H = 5+5*rand(S);
   #if (Y<24+14*rand(S) & abs(X-14)>7) cone { <X,Y,Z>, H*.2, <X,Y+H,Z>, 0 } #end
  #end
  texture { pigment { rgb <.045,.06,.068> } } }
 sky_sphere {
  pigment {
   gradient y
   color_map {
    #if (Part=4) [0 rgb <.10,.10,.14>] [.25 rgb <.05,.07,.12>] #else [0 rgb <.42,.20,.12>] [.07 rgb <.30,.17,.14>] [.17 rgb <.13,.12,.17>] [.34 rgb <.045,.065,.115>] #end [1 rgb <.012,.022,.05>]
   }
  }
  pigment { bozo scale <.45,.045,.45> turbulence .7 octaves 5 color_map { [.45 rgbt <.05,.05,.08,1>] [.85 rgbt <.06,.055,.085,.3>] } } }
 fog { fog_type 2 distance 420 color rgb <.15,.115,.125>*select(Part-3,1,.5)*<1,1,select(Part-3,1,1.5)> fog_offset 0 fog_alt 22 }
#break
#case (1) Land(-70, 70, 5, 330, 260, 420) Forest(34, 300, 190, 6.5, 22) object { Poles } #break
#case (2)
#local S = seed(12);
#for (I,0,7)
 #local A = select(mod(I,2)-.5,-1,1);
 object { Trees[mod(I,5)] scale .9+.3*rand(S) rotate y*99*I translate <A*(7.4+4.5*rand(S)+I*.3),-.6,15+7*rand(S)> }
#end
#break
#case (3) // headlamps from below the eye
 Land(-70, 70, 2, 330, 260, 420) Forest(9, 300, 200, 5, 22) object { Poles }
 #for (A,-1,1,2) light_source { <A*.6,.75,1>, rgb <1,.80,.52>*5.5 spotlight point_at <A*1.1,.15,22> radius 9 falloff 27 fade_distance 9 fade_power 1.6 } #end
 light_source { <0,400,0>, rgb <.02,.03,.055> shadowless }
 sky_sphere { pigment { gradient y color_map { [0 rgb <.05,.055,.08>] [.3 rgb <.014,.02,.04>] [1 rgb <.005,.01,.02>] } } }
 fog { distance 70 color rgb <.014,.019,.032> }
#break
#end
