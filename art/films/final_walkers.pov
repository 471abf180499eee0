// All who ever crossed, in four groups, and we (Group 4), as they cross again from left to right. Step: 0 to 4, a round of their walk.
#include "kit.inc"
#include "echo.inc"
#include "film_people.inc"
#ifndef (Step) #declare Step = 0; #end
#ifndef (Group) #declare Group = 0; #end
View(<0,1.2,-3.5>, <0,1.2,0>, 61.93)
ShadeLight(<1,.80,.62>*3)
light_source { <-2,2.2,-4>, rgb <1,.86,.78>*.07 shadowless } // a breath of their coats' colours
#declare Gait = spline { // at ease, their knees soft
 natural_spline -.13,<23,16,8>, 0,<24,11,15>, .08,<22,19,4>, .20,<14,20,0>, .35,<2,13,0>, .48,<-9,13,-14>, .60,<-5,40,-42>,
 .72,<12,58,-38>, .80,<21,46,-16>, .87,<23,16,8>, 1,<24,11,15>, 1.08,<22,19,4>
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
 object { Skin(P, M, N) texture { Coat } no_shadow }
#end

#macro Dressed(C, Hem) // in a coat of this colour that ends at this height, dark trousers and boots
 #declare HemAt = Hem;
 #declare Coat = ShadeStuff(C, .1) #local Boots = ShadeStuff(<.022,.019,.020>, .2) #local Trousers = ShadeStuff(<.040,.038,.042>, .35)
 #declare ShadeCloth = texture { gradient y texture_map { [.075 Boots] [.08 Trousers] [Hem/2+.03 Trousers] [Hem/2+.035 Coat] } scale 2 }
#end
#declare ShadeSkin = ShadeStuff(.03, 0)
#macro Walks(X, Z, Who, Size, Late) ShadeWalks(Step+Late) object { Shade(Who) scale Size rotate -y*90 translate <X,0,Z> } #end

// A child: a large head under a bobble hat, a short coat, quick steps. HELD: by the hand, else it carries a satchel
#declare Heads = ShadeHeads;
#macro Child(X, Z, Size, Late, Held, Hat)
 ShadeWalks(Step*2+Late)
 #if (Held) #declare HandR = <.12,1.24,-.46>; #declare AlongR = <0,.5,-.8>; #declare Gaze = <.15,.22,-1>; #end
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
    object { Block(<-.27,.74,-.13>, <-.19,.96,.15>, .02) }
    object { Block(<-.28,.84,-.135>, <-.185,.965,.155>, .02) }
    sphere_sweep { cubic_spline 6, <-.2,.8,.1>, .014, <-.215,.95,.02>, .014, <-.175,1.18,-.02>, .014, <-.08,1.43,0>, .014, <.06,1.49,.02>, .014, <.1,1.5,.1>, .014 }
    ShadeStuff(<.16,.075,.030>, .1)
   }
  #end
  torus { .085,.042 scale <1,.9,1> translate Chest+<0,.07,-.02> ShadeStuff(Hat, .3) }
  scale <1.12,1,1.12>*Size rotate -y*90 translate <X,0,Z>
 }
 #declare ShadeHeads = Heads;
#end
#switch (Group)
 #case (0)
 Dressed(<.055,.060,.085>, .36) Walks(.55, -.1, 1, 1, 0)
 Dressed(<.085,.040,.045>, .36) Walks(-.55, .25, 2, .97, 1.3)
 #break
 #case (1)
 Dressed(<.045,.070,.060>, .36)
 ShadeWalks(Step+2) #declare HandL = <-.20,.80,.26>; #declare AlongL = <0,-.8,.6>; object { Shade(2) rotate -y*90 translate x*.4 }
 Dressed(<.12,.075,.030>, .56) Child(-.20, -.27, .60, 2, 1, <.30,.05,.035>)
 #break
 #case (2)
 Dressed(<.075,.060,.045>, .36) #declare Carries = 1; Walks(.5, .1, 5, 1.02, 1) #declare Carries = 0;
 Dressed(<.045,.060,.10>, .56) Child(-.55, -.1, .66, 0, 0, <.32,.20,.05>)
 #break
 #case (3)
 Dressed(<.060,.060,.065>, .36) Walks(.45, .2, 0, 1.04, 2)
 Dressed(<.090,.060,.030>, .36) Walks(-.45, -.1, 2, .95, .6)
 #break
 #case (4) Dressed(<.060,.048,.030>, .1) Walks(0, 0, 3, 1, 0) #break
#end
