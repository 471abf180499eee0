// All who ever crossed, in two groups, and we (Group 2), as they cross again from left to right. Step: 0 to 4, a round of their walk.
#include "kit.inc"
#include "echo.inc"
#include "film_people.inc"
#ifndef (Step) #declare Step = 0; #end
#ifndef (Group) #declare Group = 0; #end
View(<0,1.2,-7>, <0,1.2,0>, 61.93)
#macro Walks(X, Z, Who, Size, Late) FilmWalks(Step+Late) object { FilmPerson(Who, 0) scale Size rotate -y*90 translate <X,0,Z> } #end
#macro WalkHandInHand(X, Z, Who, Late) // with a child
 FilmWalks(Step+Late) #declare HandL = <-.16,.76,.30>; #declare AlongL = <0,-.8,.6>; object { FilmPerson(Who, 0) rotate -y*90 translate <X,0,Z> }
 FilmWalks(Step*2+Late)
 #declare HandL = <-.05,1.32,-.42>;
 #declare AlongL = <0,.5,-.8>;
 #declare Gaze = <-.1,.35,-1>;
 object { FilmPerson(0, 0) scale .55 rotate -y*90 translate <X-.55,0,Z+.02> }
#end
#switch (Group)
 #case (0)
 Walks(3.2, .3, 1, 1, 0)
 Walks(2.3, -.2, 0, 1.02, 1.3)
 WalkHandInHand(1.2, .2, 2, 2)
 Walks(-.35, .2, 2, .62, 3)
 Walks(-.95, -.1, 0, .52, 1)
 Walks(-2.0, .1, 2, .98, 3.4)
 Walks(-3.2, 0, 0, 1.05, 2)
 #break
 #case (1)
 Walks(3.1, 0, 0, 1, 2)
 Walks(2.2, .2, 1, 1.03, 0)
 Walks(1.1, -.2, 2, .97, 3)
 WalkHandInHand(-.2, .1, 0, 1)
 Walks(-1.7, .2, 2, .60, 0)
 Walks(-2.9, -.1, 0, 1.02, 1)
 #break
 #case (2) Walks(0, 0, 3, 1, 0) #break
#end
#for (S,-1,1,2) light_source { <S*4,4,9>, rgb EchoColor*select(Group-1.5, 5, 1) } #end
light_source { <0,3,-9>, rgb EchoColor*select(Group-1.5, .10, 0) }
light_source { <0,2.5,14>, rgb <1,.8,.76>*3 }
