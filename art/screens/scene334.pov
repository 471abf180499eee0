/* bake
scene334
*/
// Screen 334: fifteen rings on a board, and a step for those who are small.
#include "ring_hall.inc"
#include "soft.inc"
View(Placed(<1.45,-.15,-2.85>,RingsBoardAt), Placed(<-.12,-.27,-.1>,RingsBoardAt), 64)
Neglect(.7, .8) LightPool(Placed(<0,-.1,0>,RingsBoardAt), 1.5, <1.45,1.25,.95>, <.55,.68,.85>) AirBeam(Placed(<0,.95,-.22>,RingsBoardAt), Placed(<0,-1,-.3>,RingsBoardAt), 40, Warm*.2)
RingHall(7, 18) RingHoops(3, 4) Called("board") BoardLamp(1.9)
// From near by: the board's brass edge and its cables, and what the children pinned on it and left by their step
union { union { #for (S,-1,1,2) Block(<S*.64-.012,-.89,-.025>, <S*.64+.012,.64,0>, .005) Block(<-.65,S*.765-.137,-.025>, <.65,S*.765-.113,0>, .005) #end texture { Brass } }
 #for (I,0,3) object { Screw(.016) translate <(mod(I,2)-.5)*1.15,int(I/2)*1.39-.82,-.013> } #end object { EdgeWear(1.26, 1.5, 1) translate <0,-.125,-.0125> }
 object { Engraving(20, .14, .14) translate <.42,-.74,-.012> } object { PinnedPaper(.22, .26, 1) rotate z*8 translate <-.53,-.93,-.03> }
 #for (I,0,2) object { PipeRun(array[3] {<.7,-.30-I*.08,.10>,<.95+I*.07,-.30-I*.08,.10>,<.95+I*.07,-1.35,.10>}, .016) texture { OldCopper } } #end
 object { HungCloth(.26, .85, 1) CoarseLinen(<.45,.07,.04>) translate <-.74,.25,.02> } cylinder { <-.74,.25,.2>, <-.74,.26,-.06>, .01 texture { Brass } }
 union { sphere { 0, .11 pigment { radial frequency 3 color_map { [.5 rgb <.5,.06,.04>] [.5 rgb <.6,.56,.46>] } rotate <40,0,30> } finish { specular .5 } } translate <-.62,-1.24,-.62> }
 object { Papers(<-1.2,-1.35,-1.1>, <.9,-1.35,-.55>, 5, 3) }
 transform RingsBoardAt }
Hotspot("scene334Clue", object { RingsBoard transform RingsBoardAt })
