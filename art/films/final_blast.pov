// Part 0: things that hang between us and the white ball, dark before it. Part 1: the ball's light in the air, as rays.
#include "kit.inc"
#include "artifact.inc"
#include "luggage.inc"
#include "bicycle.inc"
#include "items/household.inc"
#ifndef (Part) #declare Part = 0; #end
View(0, z, 61.93)
#if (Part)
 disc {
  0, z, 1
  pigment { // drawn out from the middle, some further than others
   function {
    min(.999, max(0, 2.6*pow(max(0, f_noise3d(x/(sqrt(x*x+y*y)+.0001)*5+7, y/(sqrt(x*x+y*y)+.0001)*5, sqrt(x*x+y*y)*.5)-.22), 2)
    *exp(-sqrt(x*x+y*y)*1.7)*min(1,max(0,(1-sqrt(x*x+y*y))*2.2))))
   }
   color_map { [0 rgb 0] [1 rgb <1,.86,.80>*2.6] }
  }
  finish { diffuse 0 emission 1 } scale .37 translate z
 }
#else
 #declare S = seed(3);
 // Hung(ANGLE, OUT): so far from the middle, 1 at the frame's edge, and turned somehow
 #macro Hung(Angle, Out, Z)
  rotate <360*rand(S),360*rand(S),360*rand(S)> translate <.5*Out*cos(radians(Angle)),.36*Out*sin(radians(Angle)),1>*Z
 #end
 union {
  object { Bicycle(<.06,.20,.17>) translate -y*.5 rotate <15,30,-28> translate <-.19,.05,1>*7 }
  object { AnyChair(<.26,.12,.06>, 0) translate <-.2,-.45,-.2> rotate <20,-35,38> translate <.13,.13,1>*7.5 }
  object { Suitcase(.62,.42,.18, <.26,.09,.045>) translate <-.3,-.2,-.1> rotate <-20,28,-16> translate <.20,-.09,1>*7 }
  object { Item_boots translate -y*.15 rotate <30,40,-50> scale 1.2 translate <-.05,-.14,1>*5 }
  object { TableLamp(1, 0) translate -y*.2 rotate <20,30,62> translate <.02,.20,1>*6 }
  object { ChippedMug(<.50,.47,.38>) translate -y*.05 scale 1.25 rotate <-25,20,38> translate <.045,.02,1>*2.2 }
  object { AnyChair(<.12,.06,.035>, 1) translate <-.2,-.45,-.2> Hung(205, .95, 9) }
  object { AnyChair(<.12,.06,.035>, 2) translate <-.2,-.45,-.2> Hung(35, 1.05, 10) }
  object { AnyCarton(.4,.3,.3,2) translate -.15 Hung(150, .80, 9) }
  object { AnyCarton(.3,.25,.25,5) translate -.15 Hung(300, .75, 8) }
  #for (I,0,59) union { ArtifactLeaf(I) scale 1.1 Hung(I*137.5+25, .2+.95*sqrt(I/59), 5+6*rand(S)) } #end
  no_shadow
 }
 #for (I,0,2) light_source { <6*cos(I*2.1+1.57),6*sin(I*2.1+1.57),17>, rgb ArtifactPearl*<1,1.1,1.06>*1.6 shadowless } #end
 light_source { <-5,4,-2>, rgb <1,.70,.42>*.85 } // from our side, warm and dim: they have their colours, and sides
 light_source { <4,-1,-3>, rgb <.30,.36,.50>*.35 shadowless }
#end
