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
#declare Slim = 1-.12*Her; // as in "film_people.inc", as are shoulders and elbows
#macro As(V) vrotate(V, -y*Turned) #end // as we see it: x to our right, z away from us

#macro Lifts(Hand) y*.045*Gently((Hand.y-Chest.y)*2.5+.5) #end // no arm rises without its shoulder
#macro EchoJoint(From, B, L1, L2, Out) // as in "echo.inc", but elbows hang
 #local A = From+select(L1-.4, 1, 0)*Lifts(B);
 #local Way = B-A; #local D = vlength(Way); #local Along = (L1*L1-L2*L2+D*D)/(2*D); #local Low = Out; #if (L1<.4) #local Low = <Out.x,-1,.25+.75*min(1,max(0,(1.1-B.y)*5))>; #end
 #local Bow = Low-Way*vdot(Low,Way)/(D*D);
 (A+Way/D*Along+vnormalize(Bow)*sqrt(max(0, L1*L1-Along*Along)))
#end
#macro ShoulderOf(S) (Chest+<S*.155*Slim,-.040,S*Twist*.5>) #end
#macro ElbowOf(S, Hand) EchoJoint(ShoulderOf(S), Hand, .30, .27, <S*.25,-.35,1>) #end
// Hands swing round their shoulder, and the elbow bends on the way
#macro Swings(S, From, To, T)
 #local O = ShoulderOf(S); #local A = vlength(From-O); #local B = vlength(To-O); #local U = (From-O)/A; #local V = (To-O)/B;
 #local Angle = acos(min(1, max(-1, vdot(U,V))));
 #if (Angle>.001) #local U = (U*sin(Angle*(1-T))+V*sin(Angle*T))/sin(Angle); #end
 (O+U*min(.566, (A+(B-A)*T)*(1-.06*Angle*sin(pi*T))))
#end
// A hand goes on where its forearm points: a wrist bends 50 degrees at most
#macro Follows(Along, S, Hand)
 #local Arm = vnormalize(Hand-ElbowOf(S, Hand)); #local D = vnormalize(Along); #local Off = D-Arm*vdot(D,Arm);
 #local Angle = acos(min(1, max(-1, vdot(D,Arm)))); #local Angle = Angle/pow(1+pow(Angle/radians(50),6), 1/6);
 (Arm*cos(Angle)+vnormalize(Off+y*1e-9)*sin(Angle))
#end
// A sleeve: the body ends at its shoulder, the cloth is drawn tight over the elbow's point and lies in folds inside it
#macro ShadeSleeve(Shoulder, Elbow, Hand, S)
 #local O = Shoulder+Lifts(Hand); EchoStrand(Shoulder, O+(Elbow-O)*.05, .058, .060) EchoStrand(O, O+(Elbow-O)*.3, .060, .056-.003*Her)
#end
#macro Sleeve(S, End)
 #local E = ElbowOf(S, End); #local Upper = vnormalize(E-ShoulderOf(S)-Lifts(End)); #local Fore = vnormalize(End-E);
 #local Bend = acos(vdot(Upper,Fore)); #local Beside = vnormalize(vcross(Upper,Fore));
 #local M = 48; #local N = 90; #local P = array[(M+1)*(N+1)];
 #for (J,0,N)
  #local L = -.27+.53*J/N; // from the elbow
  #local Way = vnormalize(Upper+(Fore-Upper)*Gently(L/.13+.5)); #local Out = vcross(Way,Beside); #local Close = exp(-pow(L/.075,2));
  #for (I,0,M)
   #local A = 2*pi*I/M; #local Round = Out*cos(A)+Beside*sin(A); #local In = pow(.5-.5*cos(A),1.5);
   #local R = .0575-.004*Her-.012*(L+.27)/.53+.0025*sin(L*70+A*2+S)*(1-Close)          // wide, in long folds
    +Close*Bend*(.010*pow(max(0,cos(A)),3)+In*(.0065*sin(L*175+.8*sin(A*2))-.004))      // a point, and what is too much inside
    +.009*max(0,-Round.y)*(1-abs(L*2-.1)*1.5)-.011*Her*Gently((L-.18)/.08);             // it hangs, and wool gathers at its cuff
   #local P[J*(M+1)+I] = E+Upper*min(0,L)+Fore*max(0,L)+Round*R;
  #end
 #end
 object { Skin(P, M, N) no_shadow }
 #if (Her)
  #for (I,0,5) torus { .036+.002*sin(I*2), .006 matrix <Out.x,Out.y,Out.z, Fore.x,Fore.y,Fore.z, Beside.x,Beside.y,Beside.z, 0,0,0> translate End+Fore*(.012-I*.009) } #end
 #else // a coat's is turned up, over a shirt's
  difference {
   cone { End-Fore*.085, .0505, End+Fore*.010, .0530 }
   cone { End-Fore*.020, .0470, End+Fore*.0101, .0500 pigment { rgb .002 } }
  }
  cone { End-Fore*.02, .0345, End+Fore*.022, .0350 pigment { rgb .10 } finish { diffuse .9 } }
 #end
#end
#macro ShadeHand(End, Along, Palm, Splay, S) // and hands are seen from near: full, each finger with its own bow, out of a cuff
 #local D = vnormalize(Along); #local U = vnormalize(Palm-D*vdot(Palm,D)); #local W = vcross(U,D)*S;
 #local Arm = vnormalize(End-ElbowOf(S, End)); #local Wrist = End+Arm*.036; // END: of the sleeve
 union {
  blob { threshold .3
   EchoStrand(Wrist-Arm*.05, Wrist, .027, .027) EchoStrand(Wrist, Wrist+D*.03, .027, .026)
   #for (I,0,3) EchoStrand(Wrist+D*.02+W*(I-1.5)*.010-U*.002, Wrist+D*.100+W*(I-1.5)*.0186-U*.004, .0175, .0112) #end
   EchoStrand(Wrist+D*.012-W*.016, Wrist+D*.055-W*.036+U*.010, .0165, .0140)
  }
  #for (I,0,3)
   #local X = (I-1.5)*.0190; #local L = Chosen(array[4] {.078,.088,.083,.065}, I); #local Bent = Chosen(array[4] {.16,.22,.30,.42}, I)*(1-1.5*Splay);
   #local K = Wrist+D*.084+W*X-U*.0045; #local T = vnormalize(D+W*X*28*Splay);
   sphere_sweep {
    cubic_spline 7, K-T*.05+U*.010, .010, K-T*.025+U*.004, .0110, K, .0120, K+T*L*.42+U*L*Bent*.12, .0112, K+T*L*.74+U*L*Bent*.42, .0102, K+T*L*.98+U*L*Bent*.85, .0084,
    K+T*L*1.2+U*L*Bent*1.3, .006
   }
  #end
  #local K = Wrist+D*.045-W*.034+U*.010; #local T = vnormalize(D-W*(.13+.7*Splay)+U*.25);
  sphere_sweep { cubic_spline 5, K-T*.03, .012, K, .0138, K+T*.030, .0125, K+T*.058+W*.003, .0098, K+T*.08+W*.008, .006 }
  texture { ShadeHands }
 }
 Sleeve(S, End)
#end

#macro ShadeCollar(High) // he has one, she a pullover
 #if (Her)
  #for (I,0,2) torus { .070-.005*I, .021 scale <1,1,.92> rotate x*-8 translate Chest+<0,.058+.024*I,-.018-.004*I> } #end
  cone { y*.085, .161, y*.200, .132 open scale <1,1,.79> matrix <1,0,0, Up.x,Up.y,Up.z, Back.x,Back.y,Back.z, 0,0,0> translate Hips } // it falls over her skirt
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
  #case (2) // so small
   #declare Turned = 50; #declare Hips = As(<.060,.925,.02>); #declare Chest = As(<-.07,1.365,-.03>); #declare HeadAt = As(<-.165,1.565,-.06>);
   #declare Gaze = As(<-1,-.55,-.40>);
   #declare HandL = As(<-.50,.93,-.10>); #declare AlongL = As(<-1,.05,-.15>); #declare PalmL = As(-y+z*.5); #declare Splay = .4;
  #break
  #case (3) // so tall
   #declare Turned = 36; #declare Hips = As(<.045,.93,0>); #declare Chest = As(<.005,1.400,0>); #declare HeadAt = As(<-.035,1.62,-.03>); #declare Gaze = As(<-.85,.0,-1>);
   #declare HandL = As(<-.565,1.30,-.15>); #declare AlongL = As(<-1,-.04,-.05>); #declare PalmL = As(-y+z*.25); #declare Splay = .15;
  #break
  #case (4) // his hand on his heart
   #declare Turned = 44; #declare Hips = As(<.015,.93,0>);
   #declare Chest = As(<-.02,1.395,-.01>); #declare HeadAt = As(<-.09,1.605,-.03>); #declare Gaze = As(<-1,-.26,-.30>);
   #declare HandR = Chest+<.060,-.185,-.150>; #declare AlongR = <-.83,.50,.02>; #declare PalmR = z;
   #declare HandL = As(<-.23,.87,.06>); #declare AlongL = As(<-.1,-1,0>);
  #break
 #end
#end
#macro Yusra(Pose)
 EchoStands() HandsHang() #declare Splay = .12; #declare Turned = -70;
 #declare Hips = As(<-.04,.93,0>); #declare Chest = As(<.0,1.40,0>); #declare HeadAt = As(<.05,1.625,0>); #declare Gaze = As(<1,0,-.05>);
 #declare FootL = As(<-.08,.07,-.10>); #declare FootR = As(<.08,.07,.10>);
 #declare HandL = As(<.418,1.085,-.14>); #declare AlongL = As(<1,-.30,.1>); #declare PalmL = As(<-.2,-.5,.8>); // on the clock
 #declare HandR = As(<.385,1.13,.14>); #declare AlongR = As(<1,-.15,-.1>); #declare PalmR = As(<-.2,-1,-.3>);
 #switch (Pose)
  #case (0) #declare Hips = As(<-.075,.925,0>); #declare Chest = As(<.13,1.34,0>); #declare HeadAt = As(<.27,1.51,0>); #declare Gaze = As(<1,-.8,0>); #break // at work
  #case (1) #declare Gaze = As(<1,.06,-.05>); #break // she looks up at him
  #case (2) // she sees us
   #declare Hips = As(<-.02,.93,0>); #declare Chest = As(<-.01,1.405,0>);
   #declare HeadAt = As(<.03,1.63,0>); #declare Gaze = As(<1,.02,-.25>);
   #declare HandR = As(<.155,1.295,-.01>); #declare AlongR = As(<-.42,.8,-.25>); #declare PalmR = As(-x);
  #break
 #end
#end
#declare JointLeads = array[15] { .10,.16,.34,.46, -.10,-.10, 0,0, -.22,-.22,-.22,-.22, 0,0,.10 }; // heads lead, hands come last
// From pose to pose, their hands in arcs
#macro Plays(Begins, Ends)
 Acts(Poses, Begins, Ends, Time)
 #local Hands = array[2];
 #for (A,0,1)
  #local Hands[A] = Poses[0][4+A];
  #for (K,1,dimension_size(Begins,1)-1)
   #local Hands[A] = Swings(A*2-1, Hands[A], Poses[K][4+A], Gently((Time+JointLeads[4+A]-Begins[K])/(Ends[K]-Begins[K])));
  #end
 #end
 #declare HandL = Hands[0]; #declare HandR = Hands[1];
#end
#declare Poses = array[5];
#if (Who=1)
 #for (I,0,4) Anselm(I) #declare Poses[I] = Joints(); #end
 Plays(array[5] {0,2.0,6.1,9.2,14.1}, array[5] {0,4.6,8.2,11.6,15.9})
#else
 #for (I,0,2) Yusra(I) #declare Poses[I] = Joints(); #end
 Plays(array[3] {0,1.0,3.3}, array[3] {0,3.0,5.9})
#end
Breathes(Time, select(Who-1.5, 4.4, 3.7))
#declare Shift = As(x)*.012*sin(Time*.6+Who*2); // from leg to leg
#declare Hips = Hips+Shift; #declare Chest = Chest-Shift*.3;
#declare AlongL = Follows(AlongL, -1, HandL); #declare AlongR = Follows(AlongR, 1, HandR);

#declare ShadeCloth = texture { // wool, darker towards the hem: his coat is woven, what she wears is knitted
 pigment {
  gradient y scale 2
  color_map { [.42 rgb Chosen(array[2] { <.005,.0055,.0075>, <.0016,.0034,.0033> }, Her)] [.66 rgb Chosen(array[2] { <.0080,.0086,.0118>, <.0030,.0066,.0062> }, Her)] }
 }
 normal { average normal_map { [1 bozo 1.8 turbulence .4 scale <.05,.22,.05>] [1 bumps .9*Her scale <.010,.016,.010>] [1 gradient y .45*Her sine_wave turbulence .03 scale .022] } }
 finish { diffuse .9 }
}
// Faces stay in the dark but for their edge
#declare ShadeSkin = ShadeStuff(<.0060,.0038,.0033>, 0)
#declare ShadeHands = ShadeStuff(<.012,.0073,.0062>, 0)
#declare ShadeScarf = texture { // knitted in ribs, which follow it round his neck
 pigment { gradient y triangle_wave turbulence .05 color_map { [0 rgb <.008,.0008,.0009>] [.45 rgb <.021,.0016,.0016>] [1 rgb <.026,.0020,.0019>] } scale .014 }
 normal { average normal_map { [1 gradient y 1.2 sine_wave turbulence .05 scale .014] [1 bozo 1.2 scale <.03,.05,.03>] } }
 finish { diffuse .9 emission .6 } translate Chest
}
#declare Hairs = function(u) { min(max(-.085, .020+.75*(u+.12)), .018+.062*u*abs(u)) } // where they begin, from the nape (-1) to the forehead (1)
#declare ShadeFace = texture {
 pigment {
  function { min(.999,max(0,.5+(y-Hairs(z/sqrt(x*x+z*z+.000001)))/.008)) }
  color_map { [0 rgb <.0060,.0038,.0033>] [1 rgb <.0032,.0024,.0022>] }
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
  #local At = HandL+vnormalize(HandL-ElbowOf(-1, HandL))*.036+vnormalize(AlongL)*.09+vnormalize(PalmL)*.022;
  cylinder { At, At+vnormalize(PalmL)*.008, .026 pigment { rgb <.50,.30,.10> } finish { emission .35 } rotate y*Turned }
 #end
 rotate z*Lean translate Place
}

// Light from behind touches their outlines, low from both sides and from above
#for (S,-1,1,2) light_source { <S*.17,.06,1>*99, rgb <1,.80,.74>*14 parallel point_at 0 shadowless } #end
light_source { <0,.40,1>*99, rgb <1,.80,.74>*3 parallel point_at 0 shadowless }
light_source { <Her*2-1,.35,.9>*99, rgb <1,.80,.74>*(1.4-.6*Her) parallel point_at 0 shadowless }
light_source { <-.5,1.8,1>, rgb <1,.76,.72>*.08 shadowless }
// The ball stands to one side of each: there it is bright on hair, cheek, shoulder, sleeve and hand. A little goes on round them, over the folds of their coats
#declare ToBall = Her*2-1;
light_source { <ToBall*.62,.52,.95>*99, rgb <1,.86,.80>*66 parallel point_at 0 shadowless }
light_source { <ToBall*.9,.95,-.35>*99, rgb <1,.80,.76>*.5 parallel point_at 0 }
#if (Her) // the clock's, on her fingers
 light_source { Place+<.70,1.04,-.12>, rgb <1,.06,.03>*1.2 fade_distance .10 fade_power 3 shadowless }
#else // and some comes to the hand on his heart
 light_source {
  vrotate(HandR+<-.10,.20,-.22>, <0,Turned,Lean>)+Place, rgb <1,.80,.70>*2.6*Gently((Time-13.4)/1.8) fade_distance .12 fade_power 3 shadowless
 }
#end
