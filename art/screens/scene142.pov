/* bake
folder scenes/scene142_assets
scene142  hole Lit=1
*/
// Close-up 142: the director's computer, straight on. The game draws what its glass shows.
#ifndef (Lit) #declare Lit = 0; #end
#include "kit.inc"
#include "director_computer.inc"
#declare Middle = (GlassLo+GlassHi)/2;
View(Middle-z*.78, Middle, 39.5)
// Its plate and knobs would be cut by the picture's lower edge, and its cracks are too coarse for an eye so near
object { DirectorComputer clipped_by { union { object { CrackEnd } box { <-.24,.17,-.23>, <.24,.2345,-.2251> } box { <-.24,.38,-.23>, <-.19,.45,-.2251> } box { <.03,.51,-.23>, <.06,.57,-.2251> } inverse } } }
// HairCrack(POINTS, W): a split that tapers from its first point, its far lip catching the light
#macro HairCrack(P, W) #local N = dimension_size(P,1)-1;
 #for (K,0,1) mesh { #for (I,0,N-1) #local A = P[I]-z*.0001*K; #local B = P[I+1]-z*.0001*K; #local Flank = vnormalize(vcross(B-A,z))*W; #local Wa = 1-I/N; #local Wb = 1-(I+1)/N; #local Lip = Flank*(1-K)*1.1;
   triangle { A-Flank*Wa*K+Lip*Wa*.2, A+Flank*Wa+Lip*Wa, B+Flank*Wb+Lip*Wb } triangle { A-Flank*Wa*K+Lip*Wa*.2, B+Flank*Wb+Lip*Wb, B-Flank*Wb*K+Lip*Wb*.2 } #end
  #if (K) Matt(<.035,.028,.018>) #else Matt(<.74,.68,.50>) #end no_shadow } #end
#end
HairCrack(array[7] {<-.1925,.447,-.2252>,<-.2005,.4405,-.2252>,<-.2045,.4435,-.2252>,<-.2105,.4345,-.2252>,<-.2165,.4365,-.2252>,<-.2205,.4290,-.2252>,<-.2250,.4300,-.2252>}, .0009)
HairCrack(array[6] {<-.2105,.4345,-.2252>,<-.2085,.4265,-.2252>,<-.2120,.4205,-.2252>,<-.2095,.4125,-.2252>,<-.2115,.4060,-.2252>,<-.2100,.3990,-.2252>}, .0006)
HairCrack(array[6] {<.0480,.5195,-.2252>,<.0455,.5270,-.2252>,<.0500,.5325,-.2252>,<.0470,.5390,-.2252>,<.0495,.5455,-.2252>,<.0470,.5530,-.2252>}, .0008)
// What fits under the glass: a row of small wheels for its picture, and the lamp
#for (I,0,2) cylinder { <.125+I*.017,.2165,-.2285>, <.125+I*.017,.2165,-.22>, .0048 texture { CaseDark } } box { <.1245+I*.017,.2165,-.2288>, <.1255+I*.017,.2205,-.2284> Matt(.5) } #end
sphere { <.180,.2165,-.2250>, .0030 Glow(<.9,.55,.08>) }
Neglect(.5, .15)
object { PinnedPaper(.05, .07, 0) rotate z*7 translate <-.243,.30,-.2265> } object { Label(27, .056, .056) rotate -z*8 translate <.193,.335,-.2265> }
#declare Glass = box { GlassLo, GlassHi+z*.001 pigment { rgb .06*Lit } finish { diffuse 0 emission 1 } }
object { Glass }
object { RoomBehind(<.62,.16,.07>, <1,.55,.2>, 2) translate <0,.37,.2> }
light_source { <-.55,.65,-.6>, rgb <1.15,.85,.52>*1.7 fade_distance .5 fade_power 2 Wide(x*.1, y*.1, 4, 4) } light_source { <.9,0,-.8>, rgb <.06,.11,.15> shadowless }
#declare LampColor = <.25,1,.65>; Shine(Middle-z*.1, .10, .15) // the tube's own light on its frame
Hotspot("glass", Glass)
