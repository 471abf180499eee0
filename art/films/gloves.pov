// The player's gloves on an edge of concrete, seen by who hangs there. Part 0: both, 1 the left one alone, 2 the edge alone.
#include "kit.inc"
#ifndef (Part) #declare Part = 0; #end
View(<0,-.22,-.62>, <0,.03,0>, 61.93)
#declare Rubbery = texture {
 pigment { bozo turbulence .7 octaves 4 scale .04 color_map { [0 rgb <.34,.21,.035>] [1 rgb <.44,.30,.06>] } }
 normal { average normal_map { [1 bumps .25 scale .012] [1 wrinkles .5 scale .03] } }
 finish { diffuse .8 specular .35 roughness .05 }
}
#macro Bone(A, B, RA, RB) #for (I,0,6) #local T = I/6; sphere { A+(B-A)*T, (RA+(RB-RA)*T)*1.65, .8 } #end #end
#declare Glove = union { // the left one: its knuckles at the edge of a slab whose top is y=0 and whose front is z=0
 blob { threshold .42
  #for (F,0,3) #local X = -.036+F*.025; #local L = Chosen(array[4] {.84,1,1.06,.94}, F);
   Bone(<X,-.035,-.034>, <X,.010,-.018>, .0135, .0130)
   Bone(<X,.010,-.018>, <X+.002,.016,.030*L>, .0128, .0120)
   Bone(<X+.002,.016,.030*L>, <X+.003,.008,.058*L>, .0118, .0105)
   #end
  Bone(<-.028,-.10,-.040>, <-.030,-.045,-.040>, .020, .021)
  Bone(<.0,-.10,-.042>, <0,-.045,-.042>, .022, .022)
  Bone(<.026,-.10,-.040>, <.030,-.045,-.040>, .020, .021)
  Bone(<.030,-.088,-.045>, <.062,-.050,-.034>, .0155, .0145) Bone(<.062,-.050,-.034>, <.074,-.022,-.016>, .0135, .0120) }
 sphere_sweep {
  cubic_spline 6, <0,-.02,-.04>, .03, <0,-.105,-.044>, .036, <-.004,-.15,-.055>, .043, <-.012,-.25,-.08>, .052,
   <-.02,-.38,-.13>, .058, <-.03,-.5,-.2>, .06
 }
 torus { .043,.008 rotate x*12 translate <-.001,-.128,-.050> } torus { .046,.006 rotate x*12 translate <-.004,-.150,-.055> }
 texture { Rubbery } scale 1.15 }
#if (Part!=1)
 difference {
  object { Block(<-2,-.55,0>, <2,0,2.4>, .012) }
  #for (I,0,8) sphere { <-.9+I*.23+.1*Rnd(),-.002,0>, .012+.03*Rnd() } #end
  texture { Concrete scale .25 }
 }
 #for (I,-2,2) cylinder { <I*.33+.06,-.16-.1*Rnd(),.1>, <I*.33+.08,-.17-.1*Rnd(),-.09-.12*Rnd()>, .008 texture { CastIron } } #end
#end
#if (Part!=2) object { Glove rotate z*5 translate <-.17,0,0> } #if (Part=0) object { Glove scale <-1,1,1> rotate -z*9 translate <.19,.004,0> } #end #end
light_source { <.1,.9,1.6>, rgb <1,.80,.77>*2.2 } light_source { <-.9,-.6,-1.1>, rgb <.20,.24,.34>*1.2 } light_source { <.8,.3,-1.2>, rgb <.55,.42,.40>*.5 }
