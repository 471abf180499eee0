/* bake
scene102
scene102_jigsawpuzzle_unsolved  on scene102  Jigsaw=1
scene102_jigsawpuzzle_solved    on scene102  Jigsaw=2
*/
// Screen 102: the search table, on which children painted.
#include "bag_hall.inc"
#include "luggage.inc"
#include "soft.inc"
#declare HallFloor = texture { HallFloor normal { bumps 0 } finish { diffuse .80 specular .05 roughness .05 reflection 0 } } // from above its lustre is like water
View(TableAt+<.18,.95,-.70>, TableAt+<0,0,-.03>, 70)
Neglect(.4, .5)
BagHall() object { NearTop() transform TableTurn }
object { LeftDrawing() transform TableTurn } object { PapersBeforeBelt } object { SearchCubicle() translate <-4,0,3.75> }
#declare LampColor = <1,.74,.42>; Gleam(TableAt+<-.6,1.1,-.25>, TableAt, 1.3, 46)
#declare LampColor = <.25,.75,.65>; Shine(<-.75,1.5,4.6>, .6, 1.2)
#declare LampColor = <1,.64,.28>; Shine(<-2.9,1.7,4.6>, 1.3, 1.3)
#declare LampColor = <1,.64,.28>; Shine(<-2.55,1.35,4.05>, 1.4, 1.0) // on the curtain: it is mustard yellow
Hotspot("scene102JigsawPlace", object { SearchTable })
