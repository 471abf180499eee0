// The bridge to the core. Part 0: the shaft, seen from the bridge's begin, 1 the bridge, 2 the shaft from above, 3 the bridge from above,
// 4 the bridge from its side. Metres: how far we have walked on it, in part 1.
#include "kit.inc"
#ifndef (Part) #declare Part = 0; #end
#ifndef (Metres) #declare Metres = 0; #end
#declare Down = (Part=2 | Part=3);
#if (Down)
 View(<0,1.7,4>, <0,-20,4.01>, 61.93)
#else
 #if (Part=4) View(<0,1.2,-7>, <0,1.2,0>, 61.93) #else View(<0,1.66,Metres-.2>, <0,.9,Metres+20>, 61.93) #end
#end
#declare Middle = <0,0,select(Down,18,18,4)>;
#declare ShaftR = function(u,y) {
 17+6*(f_noise3d(cos(u)*2.2,y*.10,sin(u)*2.2)-.5)+3.4*abs(f_noise3d(cos(u)*5,y*.28,sin(u)*5)-.5)+1.1*f_noise3d(cos(u)*12,y*.8,sin(u)*12)
}
#macro ShaftAt(U, Y) (<ShaftR(U,Y)*cos(U), Y, ShaftR(U,Y)*sin(U)>) #end
#macro Shaft(U0, U1, Y0, Y1, M, N)
 mesh { #local Row = array[M+1]; #for (I,0,M) #local Row[I] = ShaftAt(U0+I*(U1-U0)/M, Y0); #end
  #for (J,1,N) #local Y = Y0+(Y1-Y0)*J/N; #local P = ShaftAt(U0,Y);
   #for (I,1,M)
    #local Q = ShaftAt(U0+I*(U1-U0)/M, Y);
    triangle { Row[I-1], Row[I], P }
    triangle { Row[I], Q, P }
    #local Row[I-1] = P; #local P = Q;
   #end
   #local Row[M] = P;
   #end
  texture {
   pigment {
    bozo turbulence .6 octaves 5 scale 2
    color_map { [0 rgb <.15,.16,.19>] [.6 rgb <.23,.23,.26>] [1 rgb <.12,.13,.17>] }
   }
   finish { diffuse .9 }
  } translate Middle
  }
#end
#declare Iron = texture {
 pigment {
  bozo turbulence 1 octaves 5 scale .3
  color_map { [0 rgb <.16,.17,.18>] [.7 rgb <.22,.22,.22>] [1 rgb <.22,.12,.07>] }
 }
 normal { granite .1 scale .1 }
 finish { diffuse .8 specular .4 roughness .04 }
}
#declare Long = 33;
#declare Bridge = union {
 #for (I,0,int(Long/.42))
  #local Gone = (mod(I*7,23)=5 & I>8);
  #if (!Gone) object { Block(<-.62,-.05,0>, <.62,0,.37>, .008) rotate y*(Rnd()-.5)*2.4 translate z*I*.42 } #end
 #end
 #for (S,-1,1,2) box { <S*.66-.035,-.20,0>, <S*.66+.035,.01,Long> }
  #for (I,0,int(Long/3)-1)
   #local Z = 1.2+I*3;
   cylinder { <S*.66,0,Z>, <S*.66,1.05,Z>, .022 }
   cylinder { <S*.66,1.05,Z>, <S*.66,1.4+9*pow((Z-Long/2)/Long*2,2),Z>, .010 }
  #end
  cylinder { <S*.66,1.05,0>, <S*.66,1.05,Long>, .018 } cylinder { <S*.66,.55,0>, <S*.66,.55,Long>, .010 }
  #for (I,0,31) #local A = I/32; #local B = (I+1)/32; cylinder { <S*.66,1.4+9*pow(A*2-1,2),A*Long>, <S*.66,1.4+9*pow(B*2-1,2),B*Long>, .034 } #end #end }
#switch (Part)
 #case (0) Shaft(.05, pi-.05, -26, 24, 420, 330)
  // where it leads: a torn opening, and light
  #macro Torn(I) #local A = mod(I,14)/14*2*pi; #local R = .78+.3*mod(mod(I,14)*5,14)/14; (<1.7*cos(A)*R,2.6*sin(A)*R,0>) #end
  union {
   #for (I,0,13) triangle { 0, Torn(I), Torn(I+1) } #end
   pigment { rgb 1 }
   finish { diffuse 0 emission <1.35,1.1,1.06> } no_shadow translate <0,2.1,32.2>
  }
  light_source { <0,2.6,29.6>, rgb <1,.79,.76>*.62 fade_distance 2.8 fade_power 2 }
  light_source { <0,-24,20>, rgb <.75,.62,.80>*.42 fade_distance 8 fade_power 2 }
  light_source { <0,6,-2>, rgb <.012,.018,.034> shadowless }
 #break
 #case (1)
 object { Bridge texture { Iron } }
 light_source { <0,3.4,32>, rgb <1,.80,.77>*1.5 fade_distance 6 fade_power 1.4 }
 light_source { <0,-14,16>, rgb <1,.75,.76>*.6 }
 light_source { <0,5,-3>, rgb <.055,.07,.115> shadowless }
 #break
 #case (2) Shaft(0, 2*pi, 3, -300, 420, 640)
  light_source { <0,-230,4>, rgb <1,.78,.76>*1.2 fade_distance 55 fade_power 2 } light_source { <3,-20,8>, rgb <.5,.42,.48>*.16 fade_distance 14 fade_power 2 }
  disc { <0,-299,4>, y, 40 pigment { rgb 1 } finish { diffuse 0 emission <1.05,.86,.83> } no_shadow } #break
 #case (3)
 object { Bridge translate -z*12 rotate y*90 translate z*4 texture { Iron } }
 light_source { <0,-14,6>, rgb <1,.78,.76>*1.6 }
 light_source { <-12,4,-3>, rgb <1,.80,.77>*.9 }
 light_source { <0,6,4>, rgb <.07,.09,.13> shadowless }
 #break
 #else
 object {
  Bridge rotate y*90 translate <-Long/2,0,0>
  texture { Iron }
 }
  light_source { <0,6,12>, rgb <1,.80,.77>*1.4 } light_source { <0,2,-9>, rgb <.08,.10,.15> shadowless }
#end
