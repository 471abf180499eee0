/* bake
scene49
scene49_dooropen  on scene49  Secured=0
scene49_clocks    on scene49_dooropen  Lit=1
scene49_door_*    on scene49  Named=1
scene49_light1    on scene49  lamp near
scene49_light2    on scene49  lamp far
scene49_light3    on scene49  lamp passage
*/
// Screen 49: the hall's end. The security door (101, and 76 when it is open), on the right the way to the bags (51).
#include "kit.inc"
#include "corridor.inc"
View(<-.70,1.42,4.75>, <.44,1.27,9.5>, 74)
Neglect(.5, 1) LightPool(<.35,1.3,9.4>, 1.7, <1.18,1.06,.90>, <.42,.60,.78>) AirGlow(SconceAt, .4, Warm*.22) Focus(1.9, 40)
#declare DampTop = 3.18; // behind the arch
// From here one sees each blade of the palm: it bends in a curve, is folded along its middle, and light comes through
#undef PalmFeather
#macro PalmFeather(Reach, Rise, S) // as palm.inc has it
 #local N = 26; #local L = .62*(Reach+Rise*.55); #local Steps = 7;
 union {
  #for (K,0,9) cone { PalmRib(K/10,Reach,Rise), .0065*(1.08-K/10), PalmRib((K+1)/10,Reach,Rise), .0065*(.98-K/10) } #end
  mesh {
   #for (K,0,N)
    #local T = .20+.80*K/N; #local P = PalmRib(T,Reach,Rise); #local Way = vnormalize(PalmRib(T+.02,Reach,Rise)-P);
    #local Blade = L*.40*pow(sin(pi*(.10+.84*K/N)),.65);
    #for (E,-1,1,2) #if (rand(S)>.05)
     #local Out = vnormalize(Way*(.55+.5*T)+z*E+y*.22); #local A = Blade*(.85+.3*rand(S));
     #local Sag = A*(.30+.40*rand(S)); #local Wide3 = .0075+.0045*sin(pi*K/N);
     #local Mid = array[Steps+1]; #local Rim = array[Steps+1]; #local Up = array[Steps+1];
     #for (I,0,Steps)
      #local U = I/Steps; #local Mid[I] = P+Out*A*U*(1-.07*U)-y*Sag*.85*pow(U,2.4);
      #local Along = vnormalize(Out*A*(1-.14*U)-y*Sag*2.04*pow(U,1.4)); #local Up[I] = vnormalize(vcross(Along, vcross(y+.02*x, Along)));
      #local Rim[I] = vnormalize(vcross(Up[I], Along))*Wide3*(.30+.70*sin(min(1,U/.35)*pi/2))*(1-pow(U,2.6));
     #end
     #for (F,-1,1,2) #for (I,0,Steps-1) // two halves, like an open book
      #local A0 = Mid[I]+Rim[I]*F+Up[I]*vlength(Rim[I])*.45; #local A1 = Mid[I+1]+Rim[I+1]*F+Up[I+1]*vlength(Rim[I+1])*.45;
      #local N0 = vnormalize(Up[I]-vnormalize(Rim[I]+Out*.00001)*F*.45); #local N1 = vnormalize(Up[I+1]-vnormalize(Rim[I+1]+Rim[I]*.01)*F*.45);
      smooth_triangle { Mid[I], N0, Mid[I+1], N1, A0, N0 }
      #if (I<Steps-1) smooth_triangle { Mid[I+1], N1, A1, N1, A0, N0 } #end
     #end #end
    #end #end
   #end
  }
 }
#end
#declare Palm = union {
 object { PalmPot }
 object { FeatherPalm(y*.60, 15, 1.02, .78, 2) texture { PalmLeaf finish { diffuse .9, .5 specular .18 roughness .05 } } }
}
union { Corridor() } SecurityPost() Reception()
object { WallCrack(.55, 1.1, 1) translate <1.36,2.25,9.494> } object { Streak(.42, 1.5, DampStain) translate <2.08,2.3,8.341> } // the mountain presses on it
#if (LampOn) light_source { <-1.5,2.3,5.6>, rgb <.16,.42,.60>*1.1 shadowless fade_distance 1.2 fade_power 2 } #end
HallLamps("near", "far", .85)
#declare LampColor = <1,.56,.20>; Called("passage") Shine(<4.1,1.95,6.9>, .85, 1.2)
#declare LampColor = ScannerEye/3; Shine(ScannerAt+<0,.08,-.28>, .9, .1)
#declare LampColor = <1,.68,.34>; Shine(SconceAt+<0,-.10,-.22>, 1.5, .5)
#if (!Secured) #if (Lit) // from here a clock's digits are specks of light: nobody shall read a number in them
 #for (C,3,4) #for (D,1,4)
  object { Block(<-.019,-.034,-.033>, <.019,.034,-.031>, .001) Glow(<1.3,.85,.40>) no_shadow translate ClockAt(C)+DigitAt(D)+GuardsRoomAt }
 #end #end
#end #end
HotspotArea("scene49Door", <-.8,0,9.4>, <1.25,2.4,9.45>)
HotspotArea("scene49to51", <1.78,0,PassageZ.x>, <1.8,2.35,PassageZ.y>)
HotspotArea("scene49Papers", <-.1,.012,7.2>, <1.0,.013,8.6>)
Hotspot("scene49Present", object { Favours rotate y*-21 translate <1.12,0,8.98> })
