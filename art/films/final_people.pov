// Those who were held, at the bomb: outlines before the light. Who: 1 Anselm, 2 Yusra. Time: seconds since they are seen, 0 to 19.7.
// They raise their heads: she from the clock, he from his watch. He shows how small we were when he last saw us, then how tall we are, and lays his hand on his heart.
#include "kit.inc"
#include "echo.inc"
#include "film_people.inc"
#ifndef (Who) #declare Who = 1; #end
#ifndef (Time) #declare Time = 0; #end
#include "final_stand.inc"
Stand(Near)
#declare Her = Who-1;
#macro As(V) vrotate(V, -y*Turned) #end // as we see it: x to our right, z away from us

#macro EchoJoint(A, B, L1, L2, Out) // as in "echo.inc", but elbows hang
 #local Way = B-A; #local D = vlength(Way); #local Along = (L1*L1-L2*L2+D*D)/(2*D); #local Low = Out; #if (L1<.4) #local Low = <Out.x,-1,.25+.75*min(1,max(0,(1.1-B.y)*5))>; #end
 #local Bow = Low-Way*vdot(Low,Way)/(D*D);
 (A+Way/D*Along+vnormalize(Bow)*sqrt(max(0, L1*L1-Along*Along)))
#end
#macro ShadeHand(Wrist, Along, Palm, Splay, S) // and hands are seen from near: each finger has its own bow
 #local D = vnormalize(Along); #local U = vnormalize(Palm-D*vdot(Palm,D)); #local W = vcross(U,D)*S;
 blob { threshold .3
  EchoStrand(Wrist-D*.03, Wrist+D*.02, .026, .027)
  #for (I,-1,1) EchoStrand(Wrist+D*.02+W*I*.012, Wrist+D*.082+W*I*(.022+.004*Splay), .0165, .0145) #end
  EchoStrand(Wrist+D*.015-W*.020, Wrist+D*.052-W*.040+U*.012, .0140, .0115)
  texture { ShadeSkin } }
 #for (I,0,3)
  #local X = (I-1.5)*.0198; #local L = Chosen(array[4] {.074,.084,.078,.060}, I); #local Bent = Chosen(array[4] {.08,.18,.28,.40}, I);
  #local K = Wrist+D*.084+W*X*(1+.2*Splay)-U*.002; #local T = vnormalize(D+W*X*9*Splay);
  sphere_sweep {
   linear_spline 5, K-T*.035, .004, K, .0102, K+T*L*.45+U*L*Bent*.10, .0098, K+T*L*.76+U*L*Bent*.42, .0088, K+T*L+U*L*Bent*.85, .0072
   texture { ShadeSkin }
  }
 #end
 #local K = Wrist+D*.045-W*.037+U*.010; #local T = vnormalize(D*.9-W*(.35+.5*Splay)+U*.2);
 sphere_sweep { linear_spline 4, K-T*.03, .005, K, .0115, K+T*.030, .0102, K+T*.060-W*.002, .0078 texture { ShadeSkin } }
#end

#macro ShadeCollar(High) // he has one, she a pullover
 #if (Her)
  #for (I,0,2) torus { .070-.005*I, .021 scale <1,1,.92> rotate x*-8 translate Chest+<0,.058+.024*I,-.018-.004*I> } #end
  #for (I,0,1) sphere { Chosen(array[2] {HandL,HandR}, I), .043 } #end
 #else
  cylinder { y*.01, y*(High-.01), .082 open scale <1,1,.92> translate Chest+<0,.03,-.012> }
 #end
#end

#macro Anselm(Pose)
 EchoStands() HandsHang() #declare Splay = .12; #declare Turned = 80;
 #declare Hips = As(<.015,.93,0>); #declare Chest = As(<.0,1.40,0>); #declare HeadAt = As(<-.050,1.625,0>); #declare Gaze = As(<-1,-.05,-.1>);
 #declare FootL = As(<-.06,.07,.12>); #declare FootR = As(<.12,.07,-.10>);
 #declare HandL = As(<.10,.87,.22>); #declare AlongL = As(<-.1,-1,0>);
 #declare HandR = As(<-.04,.86,-.26>); #declare AlongR = As(<-.15,-1,0>);
 #switch (Pose)
  #case (0) // he looks at his watch
   #declare Chest = As(<-.03,1.39,0>); #declare HeadAt = As(<-.12,1.595,-.01>); #declare Gaze = As(<-1,-.62,-.05>);
   #declare HandL = As(<-.33,1.22,.02>); #declare AlongL = As(<-1,.22,-.1>); #declare PalmL = As(<.2,1,-.5>);
  #break
  #case (1) #declare Gaze = As(<-1,.04,-.30>); #break // he has seen us
  #case (2)
   #declare Chest = As(<-.09,1.365,-.01>); #declare HeadAt = As(<-.20,1.565,-.02>); #declare Gaze = As(<-1,-.52,-.12>);
   #declare HandR = As(<-.51,.92,-.22>); #declare AlongR = As(<-1,.06,-.10>); #declare PalmR = As(-y+z*.5); #declare Splay = .35;
  #break
  #case (3)
   #declare Chest = As(<-.03,1.40,0>); #declare HeadAt = As(<-.03,1.63,0>); #declare Gaze = As(<-1,.38,-.12>);
   #declare HandR = As(<-.47,.92,-.22>); #declare AlongR = As(<-1,.06,-.10>); #declare PalmR = As(-y+z*.5); #declare Splay = .35;
   #declare HandL = As(<-.41,1.76,.06>); #declare AlongL = As(<-1,.02,.05>); #declare PalmL = As(-y-z*.5);
  #break
  #case (4) // his hand on his heart
   #declare Turned = 44; #declare Hips = As(<.015,.93,0>);
   #declare Chest = As(<-.02,1.395,-.01>); #declare HeadAt = As(<-.09,1.605,-.03>); #declare Gaze = As(<-1,-.26,-.30>);
   #declare HandR = Chest+<.085,-.165,-.170>; #declare AlongR = <-.83,.50,.02>; #declare PalmR = z;
   #declare HandL = As(<-.10,.87,.20>); #declare AlongL = As(<-.1,-1,0>);
  #break
 #end
#end
#macro Yusra(Pose)
 EchoStands() HandsHang() #declare Splay = .12; #declare Turned = -70;
 #declare Hips = As(<-.04,.93,0>); #declare Chest = As(<.0,1.40,0>); #declare HeadAt = As(<.05,1.625,0>); #declare Gaze = As(<1,0,-.05>);
 #declare FootL = As(<-.08,.07,-.10>); #declare FootR = As(<.08,.07,.10>);
 #declare HandL = As(<.34,1.10,-.14>); #declare AlongL = As(<1,-.3,0>); #declare PalmL = -y;
 #declare HandR = As(<.38,1.08,.16>); #declare AlongR = As(<1,-.3,0>); #declare PalmR = -y;
 #switch (Pose)
  #case (0) #declare Chest = As(<.14,1.34,0>); #declare HeadAt = As(<.27,1.51,0>); #declare Gaze = As(<1,-.8,0>); #break // at work
  #case (1) #declare Gaze = As(<1,.06,-.05>); #break // she looks up at him
  #case (2) // she sees us
   #declare HeadAt = As(<.03,1.63,0>); #declare Gaze = As(<1,.02,-.25>);
   #declare HandR = As(<.155,1.33,-.01>); #declare AlongR = As(<-.42,.8,-.25>); #declare PalmR = As(-x);
  #break
 #end
#end
#declare Poses = array[5];
#if (Who=1)
 #for (I,0,4) Anselm(I) #declare Poses[I] = Joints(); #end
 Acts(Poses, array[5] {0,2.0,6.1,9.0,12.9}, array[5] {0,4.6,8.4,12.0,15.3}, Time)
#else
 #for (I,0,2) Yusra(I) #declare Poses[I] = Joints(); #end
 Acts(Poses, array[3] {0,1.0,3.3}, array[3] {0,3.0,5.9}, Time)
#end
Breathes(Time, select(Who-1.5, 4.4, 3.7))

#declare ShadeCloth = texture { // darker towards the hem
 pigment {
  gradient y scale 2
  color_map { [.42 rgb Chosen(array[2] { <.008,.009,.013>, <.012,.007,.008> }, Her)] [.66 rgb Chosen(array[2] { <.028,.031,.045>, <.044,.022,.024> }, Her)] }
 }
 normal { bozo .7 turbulence .4 scale <.05,.22,.05> }
 finish { diffuse .9 }
}
#declare ShadeSkin = ShadeStuff(<.11,.069,.056>*(1-.5*Her), 0)
#declare ShadeScarf = texture { pigment { rgb <.32,.022,.020> } normal { wood .5 turbulence .08 scale <.012,.012,.012> rotate x*90 } finish { diffuse .9 } }
#declare Hairs = function(u) { min(max(-.085, .020+.75*(u+.12)), .018+.062*u*abs(u)) } // where they begin, from the nape (-1) to the forehead (1)
#declare ShadeFace = texture {
 pigment {
  function { min(.999,max(0,.5+(y-Hairs(z/sqrt(x*x+z*z+.000001)))/.008)) }
  color_map { [0 rgb <.11,.069,.056>] [1 rgb <.014,.011,.012>] }
 }
 finish { diffuse .9 }
}

// --- Heads, known by their outline: how far the middle of a face reaches, by height
#if (Her)
 #declare Outline = spline {
  natural_spline -.130,.020, -.117,.042, -.111,.068, -.105,.0800, -.098,.0855, -.091,.0850, -.0835,.0825, -.0770,.0900, -.0715,.0935, -.0675,.0895, -.0635,.0950,
  -.0585,.0935, -.0535,.0880, -.0480,.0890, -.0440,.0970, -.0400,.1060, -.0350,.1085, -.0300,.1050, -.018,.0945, -.006,.0875, .006,.0845, .016,.0870, .030,.0905,
  .045,.0895, .062,.084, .085,.072, .13,.02
 }
#else
 #declare Outline = spline {
  natural_spline -.130,.020, -.119,.045, -.113,.072, -.107,.0855, -.099,.0915, -.091,.0905, -.0835,.0862, -.0765,.0925, -.0715,.0952, -.0675,.0918, -.0640,.0968,
  -.0590,.0955, -.0535,.0905, -.0475,.0915, -.0435,.1010, -.0395,.1105, -.0345,.1145, -.0290,.1115, -.017,.1020, -.005,.0935, .006,.0865, .014,.0875, .024,.0925,
  .036,.0905, .055,.0865, .080,.076, .13,.02
 }
#end
#declare Front = spline { // and beside it
 natural_spline -.13,.02, -.113,.060, -.098,.074, -.07,.080, -.03,.080, .0,.074, .012,.076, .026,.084, .05,.084, .075,.076, .095,.060, .110,.038, .118,.004, .13,0
}
#local M = 72; #local N = 110; #local P = array[(M+1)*(N+1)];
#for (J,0,N)
 #local H = select(J-8, .118-.0315*pow(J/8,2), .0865-(J-8)*.2165/(N-8)); #local R = Skull(H);
 #local Middle = Outline(H).x; #local Beside = Front(H).x; #local Broad = .010+.014*(H<-.050)+.02*min(1,max(0,H*40));
 #for (I,0,M)
  #local A = 2*pi*I/M; #local A = A+.6*cos(A); #local S = sin(A); #local X = R.x*(1-.08*Her)*cos(A);
  #local Z = select(S, R.y*S, Beside*pow(abs(S),.9)+(H<.09)*(Middle-Beside)*exp(-pow(X/Broad,2)));
  #local Hair = min(1, max(0, (H-Hairline(S).x)/.028))*Chosen(array[2] {.004,.017}, Her)*(1+.06*sin(A*7+H*50)+.12*sin(A*3+H*25));
  #local P[J*(M+1)+I] = <X,H,Z>+vnormalize(<X,max(0,H-.03)*1.3+.0001,Z>)*Hair;
 #end
#end
#declare ShadeHeads[Her*2] = union {
 object { Skin(P, M, N) texture { ShadeFace } }
 #if (Her) // a knot of hair, some that came loose, and lashes
  #local R = seed(4); #local Knot = <0,.066,-.128>;
  union {
   sphere { 0, 1 scale <.046,.044,.042> rotate x*20 translate Knot }
   #for (I,0,50)
    #local Out = vrotate(z, <360*rand(R),0,0>)+x*(rand(R)-.5); #local At = Knot+vnormalize(Out)*.040;
    #local Way = vnormalize(vcross(Out, x))*.022+vnormalize(Out)*.012*rand(R);
    sphere_sweep { b_spline 4, At-Way, .0008, At, .0008, At+Way, .0006, At+Way*1.6-y*.012, .0003 }
   #end
   #for (I,0,9)
    #local X = (rand(R)-.5)*.09; #local Z = -.085-.01*rand(R); #local Y = -.045-.03*rand(R);
    sphere_sweep { cubic_spline 5, <X,Y+.03,Z+.02>, .0012, <X,Y,Z>, .0012, <X,Y-.025,Z-.012>, .0010, <X,Y-.050,Z-.008*rand(R)>, .0006, <X,Y-.07,Z>, .0003 }
   #end
   #for (S,-1,1,2) #for (I,0,5) cone { <S*(.020+I*.003),.003,.078>, .0008, <S*(.021+I*.0035),.0055,.0905-I*.0008>, .0003 } #end #end
   pigment { rgb <.014,.011,.012> }
  }
 #else // ears and glasses
  #for (S,-1,1,2) sphere { 0, 1 scale <.008,.031,.018> rotate <-12,S*24,0> translate <S*.076,-.008,-.008> texture { ShadeSkin } } #end
  union {
   #for (S,-1,1,2)
    torus { .0225, .0015 rotate x*90 translate x*S*.0315 }
    cylinder { <S*.054,.004,0>, <S*.076,.002,-.095>, .0011 }
   #end
   sphere_sweep { cubic_spline 5, <-.02,0,0>, .0013, <-.0095,.004,0>, .0013, <0,.008,.002>, .0013, <.0095,.004,0>, .0013, <.02,0,0>, .0013 }
   pigment { rgb <.42,.24,.08> } finish { emission .7 diffuse .6 } translate <0,.000,.1005>
  }
 #end
}

#declare Lean = Chosen(array[2] { 2, -2 }, Her); // no shoulder is as high as the other
#declare Place = Chosen(array[2] { <1.72,0,6.0>, <-1.02,0,6.0> }, Her);
union {
 Shade(Who)
 #if (!Her & Time<5) // later it is in his pocket
  #local At = HandL+vnormalize(AlongL)*.10+vnormalize(PalmL)*.016;
  cylinder { At, At+vnormalize(PalmL)*.008, .026 pigment { rgb <.50,.30,.10> } finish { emission .35 } rotate y*Turned }
 #end
 rotate z*Lean translate Place
}

// Light from behind touches their outlines, low from both sides and from above
#for (S,-1,1,2) light_source { <S*.17,.06,1>*99, rgb <1,.80,.74>*14 parallel point_at 0 shadowless } #end
light_source { <0,.40,1>*99, rgb <1,.80,.74>*3 parallel point_at 0 shadowless }
light_source { <Her*2-1,.35,.9>*99, rgb <1,.80,.74>*(1.4-.6*Her) parallel point_at 0 shadowless }
light_source { <-.5,1.8,1>, rgb <1,.76,.72>*.08 shadowless }
#if (!Her) // and some comes to the hand on his heart
 light_source {
  vrotate(HandR+<-.10,.20,-.22>, <0,Turned,Lean>)+Place, rgb <1,.80,.70>*.5*Gently((Time-12.9)/2.4) fade_distance .12 fade_power 3 shadowless
 }
#end
