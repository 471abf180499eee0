// The bridge to the core stands again, and all who ever crossed it cross it, and last we. Time: 0 to 21.3, seconds since it is seen.
#include "kit.inc"
#include "artifact.inc"
#include "luggage.inc"
#include "bicycle.inc"
#ifndef (Time) #declare Time = 10; #end
#declare Rise = (1-cos(pi*min(1,Time/19)))/2; // the eye begins as low as heads, and comes to see the whole way
#declare Eye = <3.0,1.5,1.3>+<.5,1.5,-.4>*Rise;
View(Eye, Eye+<-.17,-.035-.105*Rise,1>, 53.13)

// --- The bridge: it hangs in a long bow, and leads into the light. Its planks come back out of the deep, and its lamps wake
#declare Long = 96; #declare Half = .95; #declare Deep = 3.1;
#declare Sag = function(z) { Deep*(pow(z/Long*2-1,2)-1) }
#declare Slope = function(z) { Deep*4/Long*(z/Long*2-1) }
#declare Rope = function(z) { Sag(z)+2.5+4.6*pow(mod(z+64,32)/16-1,2) } // from gate to gate
#macro Returned(Z) min(1, max(0, Time-(Z-11)/16)) #end
#macro OnDeck(X, Y, Z) <X,Sag(Z)+Y,Z> #end
#declare Planks = texture {
 pigment { granite scale <3,.3,.3> color_map { [.2 rgb <.10,.075,.060>] [.6 rgb <.24,.18,.14>] [.9 rgb <.40,.31,.25>] } }
 normal { granite .12 scale <2,.2,.2> }
 finish { diffuse .9 specular .35 roughness .06 }
}
#declare Iron = texture {
 pigment { bozo turbulence 1 scale .3 color_map { [0 rgb .022] [.7 rgb .034] [1 rgb <.08,.038,.020>] } }
 finish { diffuse .8 specular .12 roughness .08 }
}
#declare S = seed(5);
union {
 #for (I,-8,int(Long/.30))
  #local Z = I*.30; #local Away = pow(1-Returned(Z), 2);
  object {
   Block(<-Half-.12-.05*rand(S),-.05,-.135>, <Half+.12+.05*rand(S),0,.135>, .010) rotate <-degrees(atan(Slope(Z))),(rand(S)-.5)*1.6,(rand(S)-.5)*.7>
   rotate Away*<90,200*(rand(S)-.5),60> translate OnDeck(Away*4*(rand(S)-.5),-.010*rand(S)-Away*6,Z)
  }
 #end
 texture { Planks }
}
union {
 #for (J,-1,1,2)
  #local X = J*Half;
  #for (I,-1,int(Long/2)-1)
   #local Z = I*2; #local Y = Z+2;
   cylinder { OnDeck(X,1.05,Z), OnDeck(X,1.05,Y), .022 }
   cylinder { OnDeck(X,.55,Z), OnDeck(X,.55,Y), .011 }
   cylinder { OnDeck(X*.95,-.12,Z), OnDeck(X*.95,-.12,Y), .06 }
   cylinder { OnDeck(X,-.15,Z), OnDeck(X,1.08,Z), .024 }
   cylinder { OnDeck(X,1.05,Z), <X,Rope(Z),Z>, .010 }
   #for (K,0,3) cylinder { <X,Rope(Z+K*.5),Z+K*.5>, <X,Rope(Z+K*.5+.4999),Z+K*.5+.4999>, .040 } #end
  #end
  #for (I,0,3) // gates on legs that stand somewhere in the deep
   object { Block(<-.10,-.3,-.10>, <.10,7.2,.10>, .015) translate OnDeck(X,0,I*32) }
   cone { OnDeck(X,-.1,I*32), .10, OnDeck(X*2.6,-50,I*32), .55 }
   #for (K,1,9) cylinder { OnDeck(X*(1+K*.16),-K*5,I*32), OnDeck(-X*(1.16+K*.16),-K*5-5,I*32), .05 } #end
  #end
 #end
 #for (I,0,3) #for (J,0,1) object { Block(<-Half,-.07,-.07>, <Half,.07,.07>, .01) translate OnDeck(0,3+J*3.9,I*32) } #end #end
 texture { Iron }
}
#for (I,1,10)
 #local Z = I*8+6; #local Lit = Returned(Z);
 union {
  sphere { 0, .06 pigment { rgb 1 } finish { diffuse 0 emission .05+<1.5,.80,.30>*Lit } }
  cone { y*.045, .075, y*.10, .02 texture { Iron } }
  no_shadow translate OnDeck(-Half,1.20,Z)
 }
 #if (I<4 & Lit>0) light_source { OnDeck(-Half+.12,1.2,Z), rgb <1,.52,.18>*.6*Lit fade_distance .7 fade_power 2 shadowless } #end
#end

#macro Hangs(P, Turn) rotate Turn+<3,5,2>*(Time-10) translate P+y*.15*sin(Time*.3+P.x) #end // what never landed, until now
union {
 object { Bicycle(<.05,.09,.08>) translate -y*.5 Hangs(<5.2,-.5,14>, <20,25,-32>) }
 object { AnyChair(<.12,.06,.035>, 0) translate <-.2,-.45,-.2> Hangs(<7.9,.2,19>, <24,38,-33>) }
 object { Suitcase(.62,.42,.18, <.11,.045,.025>) translate <-.3,-.2,-.1> Hangs(<6.9,1.2,26>, <-20,28,26>) }
 object { AnyChair(<.12,.06,.035>, 1) translate <-.2,-.45,-.2> Hangs(<6.3,-3.6,31>, <-40,10,120>) }
 #for (I,0,8) union { ArtifactLeaf(I) scale 1.6 Hangs(<5+mod(I*5,9)*.7,-2+mod(I*4,9)*.45,12+I*2.3>, <I*50,I*70,I*20>) } #end
 no_shadow
}

// --- Those who cross
#include "echo.inc"
#include "film_people.inc"
#declare Gait = spline { // long steps; the heel comes down with the weight on it
 natural_spline -.13,<27,10,10>, 0,<27,6,17>, .08,<24,17,4>, .20,<14,17,0>, .35,<0,8,0>, .48,<-15,8,-16>, .60,<-12,38,-46>,
 .72,<10,62,-42>, .80,<22,50,-18>, .87,<27,10,10>, 1,<27,6,17>, 1.08,<24,17,4>
}
// In place of that in "film_people.inc": long coats that the legs push, and that hang down from there
#macro ShadeSkirt(Hem, Wide, Spread)
 #local M = 64; #local N = 30; #local P = array[(M+1)*(N+1)]; #local Front = array[N+1]; #local Rear = array[N+1];
 #local Fore = 9; #local Aft = -9;
 #local Top = Hips+vnormalize(Chest-Hips)*.13; #local Low = select(Hem.y-.65, HemAt, Hem.y);
 #for (J,0,N)
  #local T = J/N; #local H = Top.y+(Low-Top.y)*T; #local Deep = .112+.026*min(1,T*4)+.035*T*Wide;
  #local Fore = min(Fore+.004, Hips.z-Deep); #local Aft = max(Aft-.004, Hips.z+Deep);
  #if (H<Hips.y)
   #for (I,0,1)
    #local K = Knees[I]; #local F = Ankles[I];
    #local Leg = select(H-K.y, K.z+(F.z-K.z)*(K.y-H)/max(.1,K.y-F.y), Hips.z+(K.z-Hips.z)*(Hips.y-H)/(Hips.y-K.y));
    #local Fore = min(Fore, Leg-.090); #local Aft = max(Aft, Leg+select(H-K.y, .14, .10));
   #end
  #end
  #local Front[J] = Fore; #local Rear[J] = Aft;
 #end
 #for (J,N-1,1,-1) #local Front[J] = min(Front[J], Front[J+1]+.010); #local Rear[J] = max(Rear[J], Rear[J+1]-.010); #end // no sharp bends
 #for (J,0,N)
  #local T = J/N; #local H = Top.y+(Low-Top.y)*T; #local Flies = .035*T*T*sin(Step*pi+.6);
  #for (I,0,M)
   #local A = 2*pi*I/M; #local S = sin(A)/pow(abs(sin(A))+.001,.3*T); #local Fold = 1+pow(T,1.3)*(.045*sin(A*7+1+T)+.035*sin(A*4+2)+.02*sin(A*13+T*2));
   #local P[J*(M+1)+I] = <(.146+.030*min(1,T*4)+.045*T*Wide)*Fold*cos(A), H+T*.016*sin(A*2+1), (Front[J]+Rear[J])/2+(Rear[J]-Front[J])/2*Fold*S+Flies>;
  #end
 #end
 object { Skin(P, M, N) texture { Coat } }
#end
#macro Dressed(C, Hem) // in a coat of this colour that ends at this height, dark trousers and boots
 #declare HemAt = Hem;
 #declare Coat = ShadeStuff(C, .1) #local Boots = ShadeStuff(<.022,.019,.020>, .2) #local Trousers = ShadeStuff(<.040,.038,.042>, .35)
 #declare ShadeCloth = texture { gradient y texture_map { [.075 Boots] [.08 Trousers] [Hem/2+.03 Trousers] [Hem/2+.035 Coat] } scale 2 }
#end
#declare ShadeSkin = ShadeStuff(.03, 0)
#declare ShadeScarf = ShadeStuff(<.55,.06,.03>, .3)
// Steps(Z, SIZE, PACE): at Z when it begins, then so many metres a second; a round of steps is 1.28 m long. Hands that do something else come next,
// and Walker(WHO, X) or Child(...) draws them
#macro Steps(Z, Size, Pace)
 #declare Now = Z+Pace*Time; #declare Tall = Size; #declare Step = mod(Now/1.28/Size*4+400, 4);
 ShadeWalks(Step)
 #local Over = x*.032*sin(Step*pi/2+.5); // their weight comes over the foot that stands
 #declare Hips = Hips+Over; #declare Chest = Chest+Over*.7; #declare HeadAt = HeadAt+Over*.5;
#end
#macro Walker(Who, X)
 union {
  Shade(Who)
  #if (Carries) torus { .052,.009 rotate z*90 scale <1,1,1.4> translate HandR-y*.115 texture { Coat } } #end // the handle
  #if (Who=3)
   union { // bottles of air, their straps, and a hose to the mask
    #for (I,-1,1,2)
     cylinder { <I*.074,-.36,.285>, <I*.074,.02,.285>, .069 } sphere { <I*.074,.02,.285>, .069 } cylinder { <I*.074,.06,.285>, <I*.074,.13,.285>, .020 }
     torus { .17,.016 scale <.55,1,1.2> rotate x*90 translate <I*.11,-.10,.02> }
    #end
    #for (I,0,1) object { Block(<-.155,-.02,.20>, <.155,.02,.362>, .01) translate -y*(.06+I*.21) } #end
    cylinder { <-.09,.11,.285>, <.09,.11,.285>, .014 }
    sphere_sweep { cubic_spline 6, <0,0,.28>, .019, <0,.11,.285>, .019, <.10,.20,.22>, .019, <.15,.19,.04>, .019, <.07,.16,-.14>, .019, <0,.1,-.2>, .019 }
    translate Chest
    pigment { rgb <.030,.034,.036> } finish { diffuse .8 specular .5 roughness .03 }
   }
  #end
  Goes(X)
 }
#end
#macro Goes(X) scale Tall rotate y*180 matrix <1,0,0, 0,1,0, 0,Slope(Now),1, X,Sag(Now),Now> #end

// A child: a large head under a bobble hat, a short coat, quick steps. HELD: by the hand, else it carries a satchel
#declare Heads = ShadeHeads;
#macro Child(X, Held, Hat)
 #declare HeadAt = HeadAt+<0,.085,-.01>; #declare ShadeHeads[1] = object { Heads[1] scale 1.45 }
 union {
  Shade(0)
  union {
   lathe { cubic_spline 8, <.10,-.02>, <.118,0>, <.124,.03>, <.116,.07>, <.088,.110>, <.040,.135>, <0,.140>, <-.05,.140> scale <1,1,1.2> }
   torus { .117,.022 scale <1,1,1.2> }
   sphere { <0,.165,0>, .045 }
   scale 1.18 ShadeStuff(Hat, .3) translate <0,.050,-.012> rotate -x*10 rotate y*180 translate HeadAt
  }
  #if (!Held)
   union {
    object { Block(<-.17,.98,.13>, <.17,1.30,.27>, .03) }
    object { Block(<-.18,1.12,.125>, <.18,1.31,.285>, .03) }
    ShadeStuff(<.20,.085,.030>, .1)
   }
  #end
  torus { .085,.042 scale <1,.9,1> translate Chest+<0,.07,-.02> ShadeStuff(Hat, .3) }
  scale <1.12,1,1.12> Goes(X)
 }
 #declare ShadeHeads = Heads;
#end

light_group {
 // Anselm and Yusra
 Dressed(<.055,.060,.085>, .36) Steps(9.2, 1.02, 1.25) Walker(1, .38)
 Dressed(<.085,.040,.045>, .30) Steps(8.7, .94, 1.25) Walker(2, -.42)
 // a mother and her child
 Dressed(<.045,.075,.065>, .42) Steps(3.6, .97, 1.2) #declare HandL = <-.30,.84,-.05>; #declare AlongL = <-.3,-1,0>; Walker(2, -.32)
 Dressed(<.13,.075,.030>, .56) Steps(3.7, .62, 1.2) #declare HandR = <.40,1.32,-.05>; #declare AlongR = <.4,.9,0>; Child(.26, 1, <.34,.05,.035>)
 // an old man, and a child that goes to school
 Dressed(<.050,.040,.032>, .36) #declare Carries = 1; Steps(-2.2, 1.05, 1.2) Walker(5, -.28) #declare Carries = 0;
 Dressed(<.045,.060,.10>, .56) Steps(-1.1, .68, 1.2) Child(.45, 0, <.36,.22,.05>)
 // two more
 Dressed(<.060,.060,.065>, .36) Steps(-7.4, 1.04, 1.2) Walker(0, -.42)
 Dressed(<.090,.060,.030>, .36) Steps(-7.9, .95, 1.2) Walker(2, .40)
 // and we, who still need to breathe
 Dressed(<.42,.23,.035>, .1) Steps(-13.2, 1, 1.2) Walker(3, 0)
 #for (I,-1,1,2) light_source { <I*.25,.3,1>*99, rgb ArtifactPearl*1.6 parallel point_at 0 shadowless } #end // rims of light
 global_lights on
}

// --- The cave without a floor, the light at its end, and mist that it fills
#declare Hollow = function(u,z) {
 20+9*(f_noise3d(cos(u)*2.2,sin(u)*2.2,z*.07)-.5)+8*abs(f_noise3d(cos(u)*5,sin(u)*5,z*.16)-.5)+5*abs(f_noise3d(cos(u)*11,sin(u)*11,z*.4)-.5)+1.6*f_noise3d(cos(u)*26,sin(u)*26,z)
}
#declare M = 230; #declare N = 90; #declare P = array[(M+1)*(N+1)];
#for (J,0,N) #for (I,0,M)
 #declare U = -1.1+(pi+2.2)*I/M; #declare Z = 20+J*.53;
 #declare P[J*(M+1)+I] = <Hollow(U,Z)*cos(U),3+Hollow(U,Z)*sin(U),Z>;
#end #end
object { Skin(P, M, N) no_shadow texture { pigment { rgb <.013,.013,.019> } normal { granite .3 scale 1.2 } finish { diffuse .9 } } }
#declare Ball = <-1.5,25,100>;
ArtifactBall(Ball, 25)
// Behind the second gate hangs a veil, brightest before the light. On this side of it the air thickens evenly
#declare Away = 65-Eye.z; #declare Ex = Eye.x-.04*Away; #declare Ey = Eye.y-.01*Away;
disc {
 0, z, 90
 pigment {
  function {
   min(.999, .75*(exp(-sqrt(pow((x-Ex)/(.16*Away),2)+pow((y-Ey)/(.045*Away),2)))+.42*exp(-pow((y-Ey+.16*Away)/(.11*Away),2)-pow((x-Ex)/(.42*Away),2)))
    *(.45+1.3*f_noise3d(x*.12,y*.22,3+Time*.06)))
  }
  color_map { [0 rgbt <.42,.31,.34,1>] [.5 rgbt <1.05,.82,.76,.5>] [1 rgbt <1.2,1.08,1.0,0>] }
 }
 finish { diffuse 0 emission 1 } no_shadow translate z*65
}
fog { fog_type 2 distance 75 rgb <.070,.052,.059> fog_offset 1 fog_alt 1 }
light_source { <1,34,98>, rgb ArtifactPearl*<1,1.08,1.02>*3.8 }
light_source { Eye+<2,5,-3>, rgb <.035,.055,.10> shadowless }
