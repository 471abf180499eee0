// Those who were held, at the bomb. Who: 1 Anselm, 2 Yusra. Time: seconds since they are seen, 0 to 19.7.
// They raise their heads. He shows how small we were when he last saw us, then how tall we are, and lays a hand on his heart.
#include "kit.inc"
#include "echo.inc"
#include "film_people.inc"
#include "final_figures.inc"
#ifndef (Who) #declare Who = 1; #end
#ifndef (Time) #declare Time = 0; #end
View(<0,1.25,3.75>, <0,1.22,6.5>, 61.93)
#macro Anselm(Pose)
 EchoStands() HandsHang() #declare Turned = 34; #declare Splay = .3;
 #declare Hips = <.035,.93,0>; #declare Chest = <.0,1.40,-.02>; #declare HeadAt = <-.010,1.615,-.065>; // his weight is on one leg
 #declare HandR = <.27,.90,-.10>; #declare AlongR = <-.05,-1,-.35>;
 #switch (Pose)
  #case (0) // at work
   EchoBends(.50) #declare Turned = 62;
   #declare HandL = Chest+<-.14,-.30,-.40>; #declare AlongL = <.2,-.4,-1>; #declare PalmL = -y;
   #declare HandR = Chest+<.06,-.36,-.42>; #declare AlongR = <-.2,-.4,-1>; #declare PalmR = -y;
  #break
  #case (1) // he has seen us
   EchoBends(.16) #declare Turned = 42;
   #declare HandL = Chest+<-.16,-.36,-.34>; #declare AlongL = <.15,-.35,-1>; #declare PalmL = <.5,-1,0>;
   #declare HandR = Chest+<.24,-.50,-.12>; #declare AlongR = <-.1,-1,-.4>; #declare Gaze = <.50,0,-1>;
  #break
  #case (2) #declare HandL = <-.42,.98,-.28>; #declare AlongL = <-.55,.06,-.8>; #declare PalmL = -y; #declare Gaze = <-.34,-.28,-1>; #break
  #case (3) #declare HandL = <-.41,1.70,-.20>; #declare AlongL = <-.75,.06,-.6>; #declare PalmL = -y; #declare Gaze = <.30,.06,-1>; #break
  #case (4) #declare HandR = <.050,1.25,-.175>; #declare AlongR = <-1,.34,-.12>; #declare PalmR = z; #declare Gaze = <.42,-.16,-1>; #break
 #end
#end
#macro Yusra(Pose)
 EchoKneels() HandsHang() #declare Turned = -32; #declare Splay = .3;
 #if (Pose) #declare Hips = Hips+y*.11; #declare Chest = Chest+y*.11; #declare HeadAt = HeadAt+y*.11; #end // she has risen a little
 #declare HandR = <.19,.87,-.42>; #declare AlongR = <.30,-.05,-1>; #declare PalmR = -y; // it lies on the bomb
 #declare HandL = <-.17,.56,-.24>; #declare AlongL = <.1,-.4,-1>;
 #switch (Pose)
  #case (0) // at work
   #declare Turned = -46; #declare Gaze = <.05,-.40,-1>;
   #declare HandR = <.05,.83,-.36>; #declare HandL = <-.10,.76,-.36>; #declare AlongL = <.5,-.1,-1>; #declare PalmL = -y;
  #break
  #case (1) #declare Gaze = <-.42,.10,-1>; #break   // she sees us
  #case (2) #declare Gaze = <.62,.22,-.83>; #break  // she looks up at him
  #case (3) #declare Gaze = <-.38,.06,-1>; #break
 #end
#end
#declare Poses = array[5];
#if (Who=1)
 #for (I,0,4) Anselm(I) #declare Poses[I] = Joints(); #end
 Acts(Poses, array[5] {0,2.4,6.2,9.8,13.4}, array[5] {0,4.2,8.0,11.8,15.4}, Time)
 #declare Smile = .15+.85*Gently((Time-9.6)/2); #declare Tilt = .10*Gently((Time-14)/2);
 #declare CoatTone = <.022,.029,.050>;
#else
 #for (I,0,3) Yusra(I) #declare Poses[I] = Joints(); #end
 Acts(Poses, array[4] {0,1.4,6.4,12.4}, array[4] {0,3.4,8.2,14.2}, Time)
 #declare Smile = .1+.8*Gently((Time-11)/2); #declare Tilt = -.08*Gently((Time-12)/2);
 #declare CoatTone = <.060,.030,.027>; #declare ScarfTone = <.20,.17,.13>;
#end
Breathes(Time, select(Who-1.5, 4.4, 3.7))
#declare Lids = max(.10+.16*Smile, 1-abs(mod(Time+Who*1.3,3.9)-1)/.11); #declare Looks = .3*sin(int(Time*.8)*2.3+Who); // they blink, and their eyes wander
#declare Places = array[2] { <.74,0,6.15>, <-.74,.06,6.05> };
union { Person(Who) rotate y*Turned translate Places[Who-1] }
// The light behind them touches their outlines; ours, which is small and warm, their faces; the clock between them is red
#for (S,-1,1,2) light_source { <S*.17,.08,1>*99, rgb <1,.88,.82>*10 parallel point_at 0 shadowless } #end
light_source { <0,.5,1>*99, rgb <1,.88,.82>*.7 parallel point_at 0 shadowless }
#declare Face = Places[Who-1]+HeadAt*y;
light_source {
 Face+<select(Who-1.5,-1.15,1),.40,-.85>, rgb <1,.80,.62>*.85
 spotlight point_at Face-y*.06 radius 2 falloff 32 area_light x*.3, y*.3, 2, 2
}
light_source { <-.33,1.05,6.2>, rgb <1,.10,.04>*.6 fade_distance .5 fade_power 2 }
light_source { <0,1.2,2>, rgb <.06,.075,.11>*.7 shadowless }
