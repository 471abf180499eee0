/* bake
folder scenes/scene330_assets
scene330
*/
// Screen 330: the map, as large as the picture; the game lays the sheets on it.
#include "kit.inc"
#include "lab_map.inc"
#include "lab_inlays.inc"
View(<.5,.3125,-20>, <.5,.3125,0>, 2*degrees(atan2(.5,20)))
LightPool(<.5,.35,0>, .36, <1.2,1.1,.98>, <.36,.38,.50>)
object { LabMap } object { MapFinePrint }
#for (N,1,2) #for (K,-1,1,2) union { #local V = select(N-1.5,-1,K); // ink round the marked corners, so that they stand out of the fine print
 box { <K*.0045,-.0045,-.0004>, <-K*.0515,.0045,0> }
 box { <-.0045,V*.0045,-.0004>, <.0045,-V*.0515,0> } translate <K*MapSheetSize.x,V*MapSheetSize.y,0>/2
 pigment { rgb MapSheetTint[N]*.08 }
 MapHome(N)
 } #end #end
#for (I,0,1) sphere { <.018+I*.964,.607,0>, .008 scale <1,1,.6> translate -z*.002 texture { Brass } } #end
// What the cartographer left at its edges
#macro OnMap(Thing, Turn, At) object { Thing rotate -x*90 rotate z*Turn translate At } #end
OnMap(object { Pencil(<.45,.05,.03>) scale 1.3 }, 72, <.885,.17,0>) OnMap(object { CupRing(.042, <.25,.13,.05>) }, 0, <.17,.25,-.0006>)
// dividers
union {
 #for (S,-1,1,2) cone { 0, .005, <S*.028,-.15,.004>, .001 } #end
 cylinder { -z*.005, z*.005, .010 }
 cylinder { 0, y*.03, .003 }
 texture { Brass } rotate z*14 translate <.055,.335,-.008>
}
union { // a reading glass, and a sprig from before the mountain, pressed between the folds
 torus { .046,.0045 rotate x*90 texture { Brass } }
 cylinder {
  -z*.001, z*.001, .045
  pigment { rgbt <.97,.95,.88,.86> }
  finish { diffuse .2 specular .9 roughness .004 } no_shadow
 }
 cylinder { <.050,0,0>, <.064,0,0>, .006 texture { Brass } }
 cone { <.064,0,0>, .0065, <.155,0,0>, .0095 Varnished(<.26,.10,.045>) }
 sphere { <.155,0,0>, .0095 Varnished(<.26,.10,.045>) } rotate -z*38 translate <.060,.112,-.011>
 }
union { object { Tubing(array[5] {<0,0,0>,<.012,.030,0>,<.010,.062,0>,<.022,.092,0>,<.020,.122,0>}, .0011) }
 #for (I,0,8)
  sphere {
   0, 1 scale <.0052,.0150-.0009*I,.0007> translate y*.014 rotate z*(select(mod(I,2)-.5,52,-58)+I*3)
   translate <.010+.0012*I,.016+.0125*I,-.001>
  }
 #end
 pigment { bozo scale .02 color_map { [.2 rgb <.13,.15,.06>] [.9 rgb <.24,.20,.08>] } } finish { diffuse .9 } rotate z*-24 translate <.895,.455,-.002> }
union { Block(<-.01,-.01,-.02>, <.012,.64,0>, .005) Block(<.988,-.01,-.02>, <1.01,.64,0>, .005) VarnishedUp(<.30,.18,.08>) }
#if (LampOn) light_source { <.36,.80,-.50>, rgb <1,.90,.72>*1.35 Wide(x*.12, y*.12, 4, 4) fade_distance .75 fade_power 2 } #end
#if (LampOn) light_source { <1.5,.1,-1>, rgb <.80,.74,1>*.2 shadowless } #end
HotspotFlat("scene330Map", <0,.125,0>, <1,.625,0>)
