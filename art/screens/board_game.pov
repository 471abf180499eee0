/* bake
folder computer
dice  pixels 360x225
*/
// A photograph on the director's computer: an evening's game, six dice on a board of two rows. Each lies on the square of a fuse
// in the lift's box, and shows as many eyes as lamps shine there.
#include "kit.inc"
#declare Square = .052;
#declare Eyes = array[2][6] {{0,0,0,3,1,3},{0,2,2,2,0,0}};
View(<0,.46,-.07>, <0,0,.002>, 52)

#macro Die(N)
 union { object { Block(<-.016,0,-.016>, <.016,.032,.016>, .005) pigment { rgb <.92,.88,.76> } finish { specular .4 roughness .02 } }
  #local D = .0085; #local P = array[3] {<D,0,D>,<0,0,0>,<-D,0,-D>};
  #for (I,0,2) #if ((N=3) | (N=1 & I=1) | (N=2 & I!=1)) sphere { 0, .0042 scale <1,.25,1> translate P[I]+y*.032 pigment { rgb <.03,.02,.03> } } #end #end }
#end

box { <-1,-.03,-1>, <1,-.02,1> Felted(<.05,.16,.10>) }                 // the table's cloth
object { Block(<-3*Square-.022,-.02,-Square-.022>, <3*Square+.022,0,Square+.022>, .004) texture { Wood } }
#for (Row,0,1) #for (I,0,5)
 #local C = <(I-2.5)*Square,0,(.5-Row)*Square>;
 box { C-<.024,.001,.024>, C+<.024,.0012,.024> pigment { rgb (mod(I+Row,2) ? <.62,.12,.07> : <.86,.72,.42>) } finish { specular .2 } }
 #if (Eyes[Row][I]) object { Die(Eyes[Row][I]) rotate y*(7*sin(I*5+Row*3)) translate C } #end
#end #end
// A mug, a biscuit with a bite out of it, and the hand-drawn score
difference {
 cylinder { <.205,-.02,.115>, <.205,.07,.115>, .042 }
 cylinder { <.205,-.01,.115>, <.205,.1,.115>, .037 }
 pigment { rgb <.14,.30,.52> }
 finish { specular .5 }
}
cylinder { <.205,.0,.115>, <.205,.05,.115>, .037 pigment { rgb <.20,.09,.035> } finish { specular .4 } }
torus { .024,.006 rotate x*90 translate <.205,.03,.062> pigment { rgb <.14,.30,.52> } }
difference {
 cylinder { <-.225,-.02,-.09>, <-.225,-.011,-.09>, .032 }
 cylinder { <-.203,-.1,-.068>, <-.203,.1,-.068>, .014 }
 pigment { rgb <.66,.42,.16> }
 normal { bumps .4 scale .006 }
}
#declare LampColor = Warm; Shine(<-.25,.55,.25>, .9, .5)
