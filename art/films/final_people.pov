// Those who were held, at the bomb: outlines before the light. Who: 1 Anselm, 2 Yusra. Time: seconds since they are seen, 0 to 19.7.
// They raise their heads; she looks at him, then at us. He shows how small we were when he last saw us, then how tall we are, and lays one hand on his heart, the other on the bomb.
#include "kit.inc"
#include "echo.inc"
#include "film_people.inc"
#ifndef (Who) #declare Who = 1; #end
#ifndef (Time) #declare Time = 0; #end
View(<0,1.25,3.75>, <0,1.22,6.5>, 61.93)
#macro Anselm(Pose)
 EchoStands() HandsHang() #declare Turned = 34; #declare Gaze = <.05,-.06,-1>; #declare Splay = .3;
 #declare Hips = <.035,.93,0>; #declare Chest = <.0,1.40,-.02>; #declare HeadAt = <-.010,1.615,-.065>; // his weight is on one leg
 #local Pocket = <.13,.03,-.10>; #declare HandR = Hips+Pocket; #declare AlongR = <-.4,-1,.45>; // in his pocket
 #switch (Pose)
  #case (0) // at work
   EchoBends(.50) #declare Turned = 62;
   #declare HandL = Chest+<-.14,-.30,-.40>; #declare AlongL = <.2,-.4,-1>; #declare PalmL = -y;
   #declare HandR = Chest+<.06,-.36,-.42>; #declare AlongR = <-.2,-.4,-1>; #declare PalmR = -y;
  #break
  #case (1) // he has seen us
   EchoBends(.16) #declare Turned = 42;
   #declare HandL = Chest+<-.30,-.22,-.28>; #declare AlongL = <-.74,.20,-.67>; #declare PalmL = <.67,.6,-.74>;
   #declare HandR = Hips+Pocket; #declare Gaze = <.50,0,-1>;
  #break
  #case (2) #declare HandL = <-.42,1.09,-.28>; #declare AlongL = <-.65,.04,-.7>; #declare PalmL = <0,-1,.35>; #declare Gaze = <-.15,-.28,-1>; #break
  #case (3) #declare HandL = <-.41,1.70,-.20>; #declare AlongL = <-.75,.06,-.6>; #declare PalmL = <0,-1,.45>; #declare Gaze = <.20,.06,-1>; #break
  #case (4)
   #declare HandL = <-.30,.98,-.12>; #declare AlongL = <-.75,-.27,-.60>; #declare PalmL = -y; // on the bomb
   #declare HandR = <.050,1.25,-.175>; #declare AlongR = <-1,.34,-.12>; #declare PalmR = z; #declare Gaze = <.20,-.16,-1>;
  #break
 #end
#end
#macro Yusra(Pose)
 EchoKneels() HandsHang() #declare Turned = -32; #declare Splay = .3;
 #declare HandR = <.20,.66,-.34>; #declare AlongR = <-.2,-.3,-1>; #declare PalmR = -y;
 #declare HandL = <-.06,.72,-.40>; #declare AlongL = <.2,-.1,-1>; #declare PalmL = -y;
 #switch (Pose)
  #case (0) #declare Turned = -50; #declare Gaze = <.40,-.40,-.95>; #declare HandR = <.24,.92,-.44>; #declare AlongR = <0,.2,-1>; #break // at work
  #case (1) #declare Turned = -42; #declare Gaze = <.64,.30,-.90>; #break // she looks up at him
  #case (2) #declare Turned = -22; #declare Gaze = <.48,.02,-1>; #break   // she sees us
 #end
#end
#declare Poses = array[5];
#if (Who=1)
 #for (I,0,4) Anselm(I) #declare Poses[I] = Joints(); #end
 Acts(Poses, array[5] {0,2.0,6.1,9.6,13.4}, array[5] {0,4.6,8.1,12.0,15.7}, Time)
#else
 #for (I,0,2) Yusra(I) #declare Poses[I] = Joints(); #end
 Acts(Poses, array[3] {0,1.4,6.6}, array[3] {0,3.4,9.6}, Time)
#end
Breathes(Time, select(Who-1.5, 4.4, 3.7))

// --- His head, or hers. They are near, and the clock's light creeps round them: there are sockets, lips and cheekbones ---
#declare Her = Who-1;
#declare Mound = function(x,y,z,a,b) { exp(-pow(x/a,2)-pow(y/b,2))*z }
#declare Relief = function(x,y) { // of a face. x: from its middle, y: up from the ears
 Mound(x-.0315,y-.0025,-.0105,.0150,.0105)+Mound(x-.0315,y-.0010,.0062,.0115,.0066)+Mound(x-.030,y-.0205,.0048,.022,.0070) // sockets, eyes, brows
 +Mound(x-.046,y+.022,.0072,.015,.014)+Mound(x-.041,y+.062,-.0045,.015,.018) // cheeks
 +Mound(x-.0125,y+.0385,.0080,.0056,.0062) // a nose's wings
 +Mound(x,y+.066,.0085,.025,.017)+Mound(x,y+.0600,.0034,.017,.0036)+Mound(x,y+.0715,.0046,.0145,.0046) // a mouth
 +Mound(x,y+.0655-.0040*pow(x/.022,2),-.0050,.023,.0020) // that almost smiles
 +Mound(x,y+.0815,-.0030,.018,.0050)+Mound(x,y+.099,.0085,.017,.0110) // a chin
}
#declare NoseRidge = spline {
 natural_spline -.07,0, -.050,0, -.046,.006, -.041,.020, -.036,.0265, -.031,.0262, -.022,.0205, -.010,.0145, .002,.0095, .012,.0070, .022,.0050, .034,.001, .05,0, .07,0
}
#declare HairEdge = function(u) { min(max(-.085, .020+.75*(u+.12)), .018+.062*u*abs(u)) } // from the nape (-1) over the ears to the forehead (1)
#local M = 80; #local N = 96; #local P = array[(M+1)*(N+1)];
#for (J,0,N)
 #local H = select(J-8, .118-.0315*pow(J/8,2), .0865-(J-8)*.2165/(N-8)); #local R = Skull(H);
 #local Slender = 1-.14*Her*min(1, max(0, -(H+.01)/.08)); #local Shut = sqrt(min(1, (N-J)/8)); // under the chin
 #local Nose = NoseRidge(H).x*(1-.2*Her); #local Broad = .0078+.0030*min(1, max(0, -H*40));
 #for (I,0,M)
  #local A = 2*pi*I/M; #local A = A+.72*cos(A); #local S = sin(A); #local X = R.x*Slender*cos(A); // more points in the face
  #local Z = select(S, R.y*S, R.z*pow(abs(S),.9)+min(1,S*2.2)*Relief(abs(X),H)+Nose*exp(-pow(X/Broad,2)));
  #local Thick = .014*Her*min(1, max(0, (H-HairEdge(S))/.030))*(1+.07*sin(A*9+H*40)+.10*sin(A*4+H*25))*(1-.5*exp(-pow(X/.004,2))); // parted
  #local P[J*(M+1)+I] = <X*Shut,H,(Z+.01)*Shut-.01>+vnormalize(<X,max(0,H-.03)*1.3+.0001,Z>)*Thick;
 #end
#end
#declare Aside = .004*Her*Gently((Time-6)/2); // her eyes go further than her head
#declare Eye = function(x,y) { // .9 its iris, .6 white, 0 none
 select(1-pow((abs(x)-.0315)/.0145,2)-abs(y-.0012-.06*(abs(x)-.0315))/.0050, 0,
  select(pow((x-Aside-select(x,-1,1)*.0315)/.0060,2)+pow((y-.0020)/.0060,2)-1, .9, .6))
}
#declare Brow = function(x,y) { select(max(abs(x-.032)/.0125, abs(y-.0245+abs(x-.028)*.22)/.0022)-1, .9, 0) }
#declare Hair = function(x,y,z) { // hers is parted, and covers her ears
 y-HairEdge((.82+.16*Her)*z/sqrt(x*x+z*z+.000001)-.16*Her)-(.010-.006*Her)*(f_noise3d(x*300,y*50,z*300)-.5)-.016*Her*exp(-pow(x/.020,2))
}
#declare FaceTone = <.060,.040,.032>*(1+.4*Her);
#declare Head = Skin(P, M, N)
#declare ToClock = 1-2*Her; // on which side of a face it is
#declare ShadeHeads[Her*2] = light_group {
 light_source { <ToClock*.30,-.28,.28>, rgb <1,.24,.11>*.50 fade_distance .3 fade_power 2 shadowless } // the clock's glow on one cheek
 light_source { <-ToClock*.35,.16,.12>, rgb <1,.82,.68>*(.36-.12*Her) fade_distance .25 fade_power 2 shadowless } // and a pale one on the other
 object {
  Head
  pigment {
   function { select(Hair(x,y,z), select(z-.02, 0, max(Eye(x,y), Brow(abs(x),y))), .4) }
   color_map { [.2 rgb FaceTone] [.2 rgb .012] [.5 rgb .012] [.5 rgb FaceTone*5] [.75 rgb FaceTone*5] [.75 rgb .006] }
  }
  finish { diffuse .9 }
 }
 #for (S,-1,1,2) // the clock, in their eyes
  sphere { trace(Head, <S*.0315+Aside+ToClock*.002,.0045,1>, -z), .0018 pigment { rgb <1,.50,.36>*(.75+.25*S*ToClock) } finish { emission 1 diffuse 0 } }
 #end
 #if (Her) // a knot of hair, and locks that came loose
  sphere { 0, 1 scale <.050,.046,.047> translate <0,.060,-.134> pigment { rgb .012 } }
  #for (S,-1,1,2)
   sphere_sweep {
    cubic_spline 6, <S*.060,.060,.03>, .002, <S*.068,.035,.040>, .0030, <S*.074,.005,.046>, .0034, <S*.070,-.030,.046>, .0028,
    <S*.062,-.058,.050>, .0012, <S*.05,-.07,.05>, .001
    pigment { rgb .004 }
   }
  #end
  rotate z*-6*Gently((Time-7)/3) // she leans her head
 #else // ears, and glasses whose rims glint
  #for (S,-1,1,2) sphere { 0, 1 scale <.008,.031,.018> rotate <-12,S*24,0> translate <S*.077,-.008,-.008> pigment { rgb FaceTone*.7 } } #end
  union {
   #for (S,-1,1,2)
    torus { .0225, .0014 rotate x*90 translate x*S*.0315 }
    cylinder { <S*.054,.004,0>, <S*.075,.002,-.085>, .0008 }
   #end
   sphere_sweep { cubic_spline 5, <-.02,0,0>, .0013, <-.0095,.004,0>, .0013, <0,.008,.002>, .0013, <.0095,.004,0>, .0013, <.02,0,0>, .0013 }
   pigment { rgb <.30,.19,.08> } finish { emission .5 diffuse .6 } translate <0,.002,.090>
  }
 #end
 global_lights on
}

#declare ShadeCloth = ShadeStuff(Chosen(array[2] { <.058,.063,.088>, <.078,.048,.052> }, Her), .08)
#declare ShadeSkin = ShadeStuff(<.12,.080,.062>, 0)
#declare ShadeScarf = ShadeStuff(<.52,.052,.028>, .3)
#declare Lean = Chosen(array[2] { 3.5, -3 }, Her); // no shoulder is as high as the other
#declare Place = Chosen(array[2] { <.84,0,6.15>, <-.78,0,6.05> }, Her);
object { Shade(Who) rotate z*Lean translate Place }

// Light from behind touches their outlines, low from both sides and from above; a breath of colour comes from us, and red from the clock between them
#for (S,-1,1,2) light_source { <S*.17,.06,1>*99, rgb <1,.80,.62>*22 parallel point_at 0 shadowless } #end
light_source { <0,.40,1>*99, rgb <1,.80,.62>*4 parallel point_at 0 shadowless }
light_source { <-1.2,1.6,2>, rgb <1,.72,.62>*.06 shadowless }
light_source { <-.30,1.10,6.1>, rgb <1,.10,.04>*(.4+.25*Her) fade_distance .5 fade_power 2 #if (!Her) shadowless #end }
#if (!Her) // his hands tell something: one held out is seen against the dark, one on his heart against his coat
 #macro HandLight(Hand, From, Power)
  light_source { vrotate(Hand, <0,Turned,Lean>)+Place+From, rgb <1,.80,.62>*160*min(1, max(0, Power)) fade_distance .08 fade_power 4 shadowless }
 #end
 HandLight(HandL+AlongL*.05, <.04,.24,.12>, 1+3.5*AlongL.y)
 HandLight(HandR+AlongR*.05, <-.20,.14,-.08>, min(.13, HandR.y-1.10))
#end
