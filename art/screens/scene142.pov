/* bake
folder scenes/scene142_assets
scene142  hole Lit=1
*/
// Close-up 142: the director's computer, straight on. The game draws what its glass shows.
#ifndef (Lit) #declare Lit = 0; #end
#include "kit.inc"
#include "soft.inc"
#include "director_computer.inc"
#declare Middle = (GlassLo+GlassHi)/2;
View(Middle-z*.78, Middle, 39.5)
// What sticks out of its face was made for an eye further off: the face gets a new skin, with finer damage and what fits under the glass
object { DirectorComputer clipped_by { plane { -z, .2231 } } }
union {
 Block(<-.2352,.178,-.2266>, <.2352,.228,-.11>, .009)
 Block(<-.2352,.178,-.2266>, <-.192,.5602,-.11>, .009)
 Block(<.192,.178,-.2266>, <.2352,.462,-.11>, .009)
 Block(<-.2352,.519,-.2266>, <.122,.5602,-.11>, .009)
 texture { CaseIvory }
}
box { <.180,.460,-.2234>, <.1972,.5195,-.2230> Matt(.004) } // in the broken corner the frame's inner side is as dark as what is behind it
object { Decal("cracks.svg", .085, .150) rotate -z*62 translate <-.256,.412,-.2268> clipped_by { box { <-.2305,.3,-1>, <-.1945,.55,0> } } }
object { Decal("cracks.svg", .070, .130) rotate z*188 translate <.036,.582,-.2268> clipped_by { box { <-.1,.5215,-1>, <.1,.5555,0> } } }
// TornTape(L, W): cloth tape, torn by hand and pressed on with a thumb; from the origin along x, facing -z
#macro TornTape(L, W)
 #local N = 12; #local M = 90; #local P = array[N+1][M+1];
 #for (J,0,N) #local V = J/N; #for (I,0,M) #local U = I/M; #local Torn = .0045*(Uneven(V*6,U*2,3)+.7*Uneven(V*17,1,U*2));
  #local P[J][I] = <L*U+Torn*(1-2*U),W*V+.0006*sin(U*19),-.0009-.0011*pow(max(0,Uneven(U*7+V*2,V*1.5,5)*2),1.5)-.0007*abs(Uneven(U*26+V*5,V*3,2))> ; #end #end
 object {
  Net(P, N, M)
  texture {
   pigment {
    average
    pigment_map {
     [2 bozo turbulence .8 octaves 5 scale .03 color_map {
      [.2 rgb <.17,.205,.23>] [.7 rgb <.29,.35,.40>]
     } ] [1 gradient x color_map { [0 rgb <.15,.18,.21>] [.5 rgb <.32,.38,.44>] [1 rgb <.15,.18,.21>] } scale .0011] [1 gradient y color_map { [0 rgb <.13,.16,.19>] [.5 rgb <.34,.40,.46>] [1 rgb <.13,.16,.19>] } scale .0014]
    }
   }
   finish { diffuse .8 specular .55 roughness .05 }
  }
 }
#end
object { Label(19, .037, .037) translate <-.0185,.1907,-.2270> }
object { TornTape(.155, .030) rotate -z*43 translate <.108,.527,-.2268> }
// What fits under the glass: a row of small wheels for its picture, and the lamp
#for (I,0,2)
 cylinder { <.125+I*.017,.2165,-.2285>, <.125+I*.017,.2165,-.22>, .0048 texture { CaseDark } }
 box { <.1245+I*.017,.2165,-.2288>, <.1255+I*.017,.2205,-.2284> Matt(.5) }
#end
sphere { <.180,.2165,-.2250>, .0030 Glow(<.9,.55,.08>) }
Neglect(.5, .15)
#declare Glass = box { GlassLo, GlassHi+z*.001 pigment { rgb .06*Lit } finish { diffuse 0 emission 1 } }
object { Glass }
box { // the panelled wall behind it, out of focus: its grain, and a batten on either side
 <-1,-.5,.45>, <1,1.3,.46>
 pigment {
  function {
   min(.999,max(0,(.05+.65*f_noise3d(x*34,y*1.1,2)+.42*f_noise3d(x*95,y*2.2,5))*(1-.72*exp(-pow((abs(x)-.474)/.0062,2))+.50*exp(-pow((abs(x)-.484)/.0055,2)))
   *(.70+.35*exp(-pow((y-.62)/.30,2)))))
  }
  color_map { [0 rgb <.008,.002,.001>] [.5 rgb <.062,.016,.008>] [1 rgb <.16,.050,.022>] }
 }
 finish { diffuse 0 emission (strcmp(Alone,"")=0) } no_shadow
}
#if (LampOn) light_source { <-.55,.65,-.6>, rgb <1.15,.85,.52>*1.7 fade_distance .5 fade_power 2 Wide(x*.1, y*.1, 4, 4) } #end
#if (LampOn) light_source { <.9,0,-.8>, rgb <.06,.11,.15> shadowless } #end
#declare LampColor = <.25,1,.65>; Shine(Middle-z*.1, .10, .15) // the tube's own light on its frame
Hotspot("glass", Glass)
