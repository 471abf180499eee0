// All who ever crossed, in two groups, and we (Group 2), as they cross again from left to right. Step: 0 to 4, a round of their walk.
#include "kit.inc"
#include "echo.inc"
#include "film_people.inc"
#ifndef (Step) #declare Step = 0; #end
#ifndef (Group) #declare Group = 0; #end
View(<0,1.2,-7>, <0,1.2,0>, 61.93)
ShadeLight(<1,.74,.50>*1.2)
#macro Walks(X, Z, Who, Size, Late) ShadeWalks(Step*select(Size-.8,2,1)+Late) object { Shade(Who) scale Size rotate -y*90 translate <X,0,Z> } #end
#macro WalkHandInHand(X, Z, Who, Late) // with a child
 ShadeWalks(Step+Late) #declare HandL = <-.20,.80,.26>; #declare AlongL = <0,-.8,.6>; object { Shade(Who) rotate -y*90 translate <X,0,Z> }
 ShadeWalks(Step*2+Late)
 #declare HandR = <.05,1.36,-.42>;
 #declare AlongR = <0,.5,-.8>;
 #declare Gaze = <-.1,.25,-1>;
 object { Shade(4) scale .55 rotate -y*90 translate <X-.55,0,Z+.02> }
#end
#macro Carried(X, Z, Who, Size, Late) #declare Carries = 1; Walks(X, Z, Who, Size, Late) #declare Carries = 0; #end
#switch (Group)
 #case (0)
 Walks(3.3, -.1, 1, 1, 0)
 Carried(2.6, .5, 5, 1.02, 1.3)
 WalkHandInHand(1.0, 0, 2, 2)
 Walks(-.35, .4, 4, .52, 1)
 Walks(-1.8, -.2, 0, 1.05, 2)
 Walks(-2.35, .4, 2, .97, 3.4)
 #break
 #case (1)
 Carried(3.1, -.2, 4, 1, 2)
 Walks(2.5, .4, 2, .96, 3)
 WalkHandInHand(.4, .1, 5, 1)
 Walks(-1.5, .3, 2, .55, 0)
 Walks(-2.5, -.1, 0, 1.02, 1)
 #break
 #case (2) Walks(0, 0, 3, 1, 0) #break
#end
