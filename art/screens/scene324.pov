/* bake
scene324
scene324_text_*   on scene324  Named=1
*/
// Screen 324: what the notice says.
#include "waste_lab.inc"
#declare TorchDust = 0;
View(<.785,1.68,4.22>, <.80,1.675,5>, 52)
LabRoom() Notice()
// From so near one sees that the list beside it is one of names, each written by another hand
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
 #for (N,0,8) #local S = seed(N*17+4); #local Knots = 24+int(30*rand(S)); #local Step = .0016+.0006*rand(S); #local Tall = .0030+.0020*rand(S);
  sphere_sweep {
   cubic_spline Knots+1,
    #for (I,0,Knots) <.036+I*Step+.0016*sin(I*1.57),.243-N*.0245+Tall*cos(I*1.57)*(.6+rand(S)*rand(S)+1.2*(I<4)),-.0061>,
    .00055 #end tolerance .0005
   pigment { rgb Chosen(array[2] {<.015,.025,.10>,<.02,.018,.016>}, N) } no_shadow
  }
  #end translate <1.02,1.43,4.972> }
TorchLight(<.77,1.70,4.97>, .85)
NightFill(<1.4,1.5,4.5>, .8, 1)
