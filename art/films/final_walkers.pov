// All who ever crossed, in two groups, and we (Group 2), as they cross again from left to right. Step: 0 to 3.
#include "kit.inc"
#include "echo.inc"
#include "film_echoes.inc"
#ifndef (Step) #declare Step = 0; #end
#ifndef (Group) #declare Group = 0; #end
View(<0,1.2,-7>, <0,1.2,0>, 61.93)
EchoLamp(<-2,4,-6>) EchoLamp(<6,2,4>)
#macro Walks(X, Z, Wears, Glasses, Size, Late) EchoWalks(mod(Step+Late,4)) object { EchoPerson(Wears, Glasses) scale Size rotate -y*90 translate <X,0,Z> } #end
#if (Group=0) Walks(3.2, .3, 2, 0, 1, 0) Walks(2.2, -.2, 1, 0, 1.02, 1) Walks(1.0, .2, 3, 0, .97, 2) Walks(.45, -.1, 0, 0, .56, 0) Walks(-.15, .2, 3, 0, .62, 3) Walks(-.75, -.1, 0, 0, .50, 1) Walks(-2.0, .1, 0, 0, 1.04, 3) Walks(-3.2, 0, 2, 0, 1, 2)
#end #if (Group=1) Walks(3.1, 0, 0, 0, 1, 2) Walks(1.9, .2, 2, 0, 1.03, 0) Walks(1.1, -.2, 2, 0, .99, 3) Walks(-.2, .1, 1, 0, 1, 1) Walks(-1.2, 0, 3, 0, .96, 2) Walks(-1.75, .2, 0, 0, .60, 0) Walks(-2.9, -.1, 0, .6, 1.02, 1) #end
#if (Group=2) Walks(0, 0, 0, 0, 1.02, 0) #end
