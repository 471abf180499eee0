// The last evening. Who: 1 Anselm, who walks home, 2 Mara, who asked every evening whether the train has come, in her door.
// Step: 0 to 4, a round of his walk. Back: from 0 to 1 he stops, turns to us and lifts his hand; then he waves. Shadow: only what he throws on the path.
// Wave: from 0 to 1 she lifts her hand; then she waves.
#include "kit.inc"
#include "echo.inc"
#include "film_people.inc"
#ifndef (Who) #declare Who = 1; #end
#ifndef (Step) #declare Step = 0; #end
#ifndef (Back) #declare Back = 0; #end
#ifndef (Wave) #declare Wave = 0; #end
#ifndef (Shadow) #declare Shadow = 0; #end
View(<0,2.4,-14>, <0,.7,0>, 28)
#declare ShadeCloth = ShadeStuff(<.013,.014,.019>, .35) // the air is bright
#macro EchoJoint(A, B, L1, L2, Out) // as in "echo.inc", but elbows hang
 #local Way = B-A; #local D = vlength(Way); #local Along = (L1*L1-L2*L2+D*D)/(2*D); #local Low = Out; #if (L1<.4) #local Low = <Out.x*2,-1,.3>; #end
 #local Bow = Low-Way*vdot(Low,Way)/(D*D);
 (A+Way/D*Along+vnormalize(Bow)*sqrt(max(0, L1*L1-Along*Along)))
#end
#macro Sways(T) sin(2*pi*max(0,T-1)) #end // a lifted hand, from side to side
#if (Who=1)
 #declare ShadeSkin = ShadeStuff(<.13,.070,.048>, 0) ShadeFaces(<.15,.080,.055>, <.03,.025,.025>)
 ShadeWalks(Step)
 #local Was = Joints()
 EchoStands() HandsHang() #declare Turned = 158; #declare Splay = .7;
 #declare Hips = <.045,.93,0>; #declare Chest = <-.01,1.405,-.01>; #declare HeadAt = <-.045,1.62,-.045>; // his weight on one leg
 #declare Gaze = <-.30,-.02,-1>;
 #declare HandL = <-.44-.035*Sways(Back),1.52,-.12>; #declare AlongL = <-.28-.22*Sways(Back),1,-.05>; #declare PalmL = -z;
 ShadeMoves(Was, min(1, Back))
 object { Shade(1) rotate y*180 #if (Shadow) matrix <1,0,0, -1.3,.02,-2.6, 0,0,1, 0,0,0> #end }
#else
 #declare ShadeSkin = ShadeStuff(<.040,.020,.014>, 0)
 EchoStands() HandsHang()
 #local Was = Joints()
 #declare Hips = <-.03,.94,0>; #declare Chest = <.015,1.415,0>; #declare HeadAt = <.05,1.63,-.03>; #declare Splay = .6;
 #declare HandR = <.40+.04*Sways(Wave),1.56,-.12>; #declare AlongR = <.15+.3*Sways(Wave),1,-.1>; #declare PalmR = -z;
 ShadeMoves(Was, min(1, Wave))
 object { Shade(2) scale .95 }
#end
#if (!Shadow)
 light_source { <.56,.25,1>*99, rgb <1,.42,.12>*7 parallel point_at 0 }
 light_source { <-.6,.5,1>*99, rgb <.7,.40,.25>*.3 parallel point_at 0 }
 light_source { EyeAt, rgb <2.4,1.6,1.3> shadowless }
#end
