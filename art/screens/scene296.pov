/* bake
scene296
scene296_text_*   on scene296  Named=1
*/
// Screen 296: the notice by the radiation bin (324), and its list.
#include "waste_lab.inc"
#declare TorchDust = 8;
View(<.99,1.60,3.88>, <.92,1.635,5>, 52)
LabRoom() Notice()
// From near by: the cork's grains and all the holes in it, and what somebody pinned there besides
box {
 <.535,1.38,4.9772>, <1.305,1.92,4.979>
 pigment {
  average
  pigment_map {
   [2 crackle solid scale .0075 color_map {
    [0 rgb <.13,.065,.03>] [.25 rgb <.34,.20,.10>] [.7 rgb <.50,.33,.18>] [1 rgb <.62,.45,.27>]
   } ] [1 granite scale .03 color_map { [.2 rgb <.20,.11,.05>] [.8 rgb <.48,.32,.18>] }]
  }
 }
 normal { crackle .5 scale .0075 }
 finish { diffuse .9 }
}
#local S = seed(6); #for (I,0,60) sphere { <.55+.74*rand(S),1.39+.52*rand(S),4.9775>, .0017 texture { Dark } } #end
union {
 object { Picture(50, .13, .15) }
 sphere { <.05,.138,-.004>, .0065 Plastic(<.5,.05,.03>) } translate <.545,1.395,4.9752>
}
object { PinnedPaper(.072, .088, 7) translate <.972,1.815,4.976> }
#for (I,0,2) sphere { <1.245-I*.017,1.415+.006*mod(I,2),4.973>, .006 Plastic(Chosen(array[3] {<.5,.36,.05>,<.05,.14,.3>,<.5,.05,.03>}, I)) } #end
// The list: whoever took off his suit has signed; the last one did not get far
#declare Signature = union {
 #for (N,0,8)
  #local S = seed(N*17+4); #local Long = (.055+.055*rand(S))*select(N-8,1,.42);
  #local Loops = int(Long*(190+90*rand(S))); #local Tall = .0030+.0018*rand(S); #local Lean = .3+.8*rand(S);
  #local From = .034+.012*rand(S);
  #local P = array[Loops*9+1];
  #for (I,0,Loops*9)
   #local T = I/9; #local Y = Tall*sin(T*2*pi)*(.65+1.5*(T<1)+.9*(mod(int(T)*7+N,5)=0));
   #local P[I] = <From+Long*T/Loops+.0016*cos(T*2*pi)+Lean*Y*.6,.243-N*.0245+Y+.0035*T/Loops,0>;
  #end
  union {
   #for (I,0,Loops*9-1) cylinder { P[I], P[I+1], .00055 } #end
   pigment { rgb Chosen(array[3] {<.015,.025,.10>,<.02,.018,.016>,<.16,.02,.015>}, select(N-8,mod(N,2),2)) }
  }
  #end no_shadow }
union {
 box {
  <.009,.009,-.0060>, <.222,.285,-.0055>
  pigment {
   average
   pigment_map {
    [2 gradient y color_map {
     [.94 rgb <.60,.56,.44>] [.94 rgb <.30,.36,.44>]
    } scale .0245 translate y*.0125] [1 bozo turbulence .8 octaves 5 scale .09 color_map { [.3 rgb <.62,.57,.44>] [.9 rgb <.34,.24,.12>] }]
   }
  }
  finish { diffuse .85 }
 }
 object { Signature translate -z*.0061 } translate <1.02,1.43,4.972> }
// One of the gloves was pinned up as a warning; a flower from a time when there were meadows
object { RubberGlove(0) Latex(<.030,.075,.068>) scale <.86,.80,1> rotate z*174 translate <1.165,1.925,4.976> }
sphere { <1.165,1.905,4.945>, .0075 Plastic(<.05,.14,.3>) }
union {
 box {
  <0,0,-.0012>, <.082,.135,0>
  pigment { bozo turbulence .7 octaves 5 scale .05 color_map { [.2 rgb <.42,.38,.28>] [.9 rgb <.28,.23,.14>] } }
 }
 object {
  Tubing(array[4] {<.036,.018,-.002>,<.044,.045,-.002>,<.040,.075,-.002>,<.046,.095,-.002>}, .0011)
  pigment { rgb <.11,.13,.045> }
 }
 #for (I,0,12)
  sphere {
   0, 1 scale <.0028,.0105,.0010> translate y*.0125 rotate z*I*27.7 translate <.046,.097,-.0022>
   pigment { rgb <.36,.20,.045>*(.7+.05*mod(I*5,9)) }
  }
 #end
 sphere { <.046,.097,-.003>, .0046 pigment { rgb <.12,.06,.02> } }
 #for (S,-1,1,2)
  sphere {
   0, 1 scale <.0045,.016,.0009> translate y*.015 rotate z*S*52 translate <.043,.045+.012*S,-.002>
   pigment { rgb <.10,.125,.045> }
  }
 #end
 sphere { <.041,.129,-.004>, .006 Plastic(<.5,.36,.05>) } rotate z*7 translate <.548,1.665,4.974>
 }
LightPool(<.86,1.66,4.97>, .33, <1.22,1.10,.92>, <.48,.58,.80>)
TorchLight(<.86,1.66,4.97>, .95)
NightFill(<1.6,1.5,4.5>, 1.2, 1)
Hotspot("scene296to324", object { NoticePaper transform NoticeAt })
