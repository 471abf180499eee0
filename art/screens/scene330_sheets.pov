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
#macro RimmedSheet(N) // its cut edge gathers its colour, so that one sees where it ends
 #local W = MapSheetSize.x/2; #local H = MapSheetSize.y/2; #local P = array[5] { <-W,-H,0>, <W,-H,0>, <W,H-.04,0>, <W-.035,H,0>, <-W,H,0> };
 union {
  MapSheet(N)
  #for (I,0,4)
   cylinder {
    P[I], P[mod(I+1,5)], .0013
    pigment { rgb MapSheetTint[N]*MapSheetTint[N]*.7 }
    finish { diffuse .8 specular .5 } no_shadow
   }
  #end
 }
#end
#declare Item_scene330_paper1 = InSheetFrame(object { RimmedSheet(1) }) #declare Turn_scene330_paper1 = 0*x;
#declare Item_scene330_paper2 = InSheetFrame(object { RimmedSheet(2) }) #declare Turn_scene330_paper2 = 0*x;
#declare Item_scene330_shadow = InSheetFrame(union {
 #for (I,0,4)
  box {
   -<MapSheetSize.x,MapSheetSize.y,0>/2-<1,1,0>*(I*.0016-.003),
    <MapSheetSize.x,MapSheetSize.y,0>/2+<1,1,0>*(I*.0016-.003)+z*.0001 translate z*I*.0002
  }
 #end
 pigment { rgbt <0,0,0,.93> }
 finish { diffuse 0 } no_shadow
})
#declare Turn_scene330_shadow = 0*x;
