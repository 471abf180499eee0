/* bake
folder scenes/scene330_assets
scene330_paper1  item 800x800
scene330_paper2  item 800x800
scene330_shadow  item 400x400
*/
// The sheets of screen 330, each in the middle of a square frame .56 as wide as the map.
#include "kit.inc"
#include "lab_map.inc"
#macro InSheetFrame(Thing) union { object { Thing } box { <-.28,-.28,.002>, <.28,.28,.0021> pigment { rgbt 1 } finish { diffuse 0 } no_shadow } } #end
// The felt pen went over every line more than once, and stopped at its ends
#macro PenStrokes(N)
 #local Joins = MapJoins[N]; #local S = seed(N*31);
 union {
  #for (I,0,dimension_size(Joins,1)-1)
   #local A = MapRingAt(Joins[I][0]); #local B = MapRingAt(Joins[I][1]); #local Along = vnormalize(B-A); #local Aside = vrotate(Along, z*90);
   #for (K,-1,1)
    cylinder { A+Aside*.0032*(K+.8*rand(S)-.4)+Along*.02*rand(S), B+Aside*.0032*(K+.8*rand(S)-.4)-Along*.02*rand(S), .0011+.0007*rand(S) }
   #end
   #for (K,0,1) torus { .0068,.0017 rotate x*90 translate A+K*(B-A)+<rand(S)-.5,rand(S)-.5,0>*.0015 } #end
  #end
  scale <1,1,.1> transform { MapHome(N) inverse } translate -z*.0022
  pigment { bozo scale .012 color_map { [.3 rgbt <MapSheetInk[N].x*.45,MapSheetInk[N].y*.45,MapSheetInk[N].z*.45,.35>]
   [.8 rgbt <MapSheetInk[N].x*.6,MapSheetInk[N].y*.6,MapSheetInk[N].z*.6,.8>] } }
  finish { diffuse .8 } no_shadow
 }
#end
#macro RimmedSheet(N) // its cut edge gathers light here and colour there, so that one sees where it ends
 #local Pale = MapSheetTint[N]*.35+<.62,.60,.54>; #local Deep = MapSheetTint[N]*<.52,.50,.55>;
 #local W = MapSheetSize.x/2; #local H = MapSheetSize.y/2; #local P = array[5] { <-W,-H,0>, <W,-H,0>, <W,H-.04,0>, <W-.035,H,0>, <-W,H,0> };
 union {
  MapSheet(N) PenStrokes(N)
  #for (I,0,4)
   cylinder {
    P[I], P[mod(I+1,5)], .0010
    pigment { bozo turbulence .5 scale .035 color_map { [.35 rgbt <Pale.x,Pale.y,Pale.z,.25>] [.55 rgbt <Pale.x,Pale.y,Pale.z,.6>]
     [.75 rgbt <Deep.x,Deep.y,Deep.z,.40>] } }
    finish { diffuse .8 specular .5 } no_shadow
   }
  #end
 }
#end
#declare Item_scene330_paper1 = InSheetFrame(object { RimmedSheet(1) }) #declare Turn_scene330_paper1 = 0*x;
#declare Item_scene330_paper2 = InSheetFrame(object { RimmedSheet(2) }) #declare Turn_scene330_paper2 = 0*x;
#declare HalfWide = MapSheetSize.x/2; #declare HalfHigh = MapSheetSize.y/2;
#declare Item_scene330_shadow = InSheetFrame(box { // a clear sheet's: only its edges, which stand off a little, take the light; the game makes it fainter
 <-.28,-.28,0>, <.28,.28,.0001>
 pigment {
  function { .999*exp(-pow(max(max(abs(x)-HalfWide,abs(y)-HalfHigh),(x-HalfWide)*.753+(y-HalfHigh+.04)*.659)/.008,2)) }
  color_map { [0 rgbt <0,0,0,1>] [1 rgbt <0,0,0,.02>] }
 }
 finish { diffuse 0 } no_shadow
})
#declare Turn_scene330_shadow = 0*x;
