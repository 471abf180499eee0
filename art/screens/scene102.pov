/* bake
scene102
scene102_jigsawpuzzle_unsolved  on scene102  Jigsaw=1
scene102_jigsawpuzzle_solved    on scene102  Jigsaw=2
*/
// Screen 102: the search table, on which children painted.
#include "bag_hall.inc"
#include "luggage.inc"
#declare HallFloor = texture { HallFloor normal { bumps 0 } finish { diffuse .80 specular .05 roughness .05 reflection 0 } } // from above its lustre is like water
#declare HallChair = union { object { HallChair } // and a seat is known by its slats
 #for (I,0,3) object { Block(<-.149+I*.0755,.3140,-.139>, <-.078+I*.0755,.3215,.149>, .003) FiguredWood(<.30,.115,.055>, I) scale 1.45 } #end }
View(TableAt+<.18,.95,-.70>, TableAt+<0,0,-.03>, 70)
Neglect(.4, .5)
BagHall() object { NearTop() transform TableTurn }
union { // a child's case and the pictures that it drew, on the floor
 object { Suitcase(.5,.36,.18, <.22,.04,.03>) rotate y*25 translate <-1.35,0,.75> } object { Papers(<-1.4,0,.6>, <.8,0,1.8>, 16, 3) }
 translate TableAt*<1,0,1> }
#declare LampColor = <1,.74,.42>; Gleam(TableAt+<-.6,1.1,-.25>, TableAt, 1.3, 46)
#declare LampColor = <.25,.75,.65>; Shine(<-1.05,1.5,4.6>, .8, 1.3)
#declare LampColor = <1,.64,.28>; Shine(<-2.9,1.7,4.6>, 1.3, 1.3)
Hotspot("scene102JigsawPlace", object { SearchTable })
