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
#declare Item_scene330_paper1 = InSheetFrame(object { MapSheet(1) }) #declare Turn_scene330_paper1 = 0*x;
#declare Item_scene330_paper2 = InSheetFrame(object { MapSheet(2) }) #declare Turn_scene330_paper2 = 0*x;
#declare Item_scene330_shadow = InSheetFrame(union { #for (I,0,4) box { -<MapSheetSize.x,MapSheetSize.y,0>/2-<1,1,0>*(I*.0016-.003), <MapSheetSize.x,MapSheetSize.y,0>/2+<1,1,0>*(I*.0016-.003)+z*.0001 translate z*I*.0002 } #end pigment { rgbt <0,0,0,.93> } finish { diffuse 0 } no_shadow }) #declare Turn_scene330_shadow = 0*x;
