/* bake
scene102
scene102_jigsawpuzzle_unsolved  on scene102  Jigsaw=1
scene102_jigsawpuzzle_solved    on scene102  Jigsaw=2
*/
// Screen 102: the search table, on which children painted.
#include "bag_hall.inc"
View(TableAt+<.10,1.05,-.70>, TableAt+<0,0,-.09>, 66)
BagHall() HallLamps()
Hotspot("scene102JigsawPlace", object { SearchTable })
