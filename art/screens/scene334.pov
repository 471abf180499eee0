/* bake
scene334
*/
// Screen 334: fifteen rings on a board, and a step for those who are small.
#include "ring_hall.inc"
View(Placed(<1.45,-.15,-2.85>,RingsBoardAt), Placed(<-.12,-.13,-.1>,RingsBoardAt), 68.4) // a remark above and the bag below leave all lamps free
Neglect(.7, .8)
LightPool(Placed(<0,-.1,0>,RingsBoardAt), 1.5, <1.45,1.25,.95>, <.55,.68,.85>)
AirBeam(Placed(<0,.95,-.22>,RingsBoardAt), Placed(<0,-1,-.3>,RingsBoardAt), 40, Warm*.2)
RingHall(7, 18) RingHoops(3, 4) Called("board") BoardLamp(1.9)
union { // the step's treads, and the slot by which one carries it
 #for (S,-1,1,2) object { Block(<-.195,.222,S*.088-.026>, <.195,.229,S*.088+.026>, .002) texture { BlackRubber } } #end
 object { Block(<-.055,.222,-.014>, <.055,.2262,.014>, .001) texture { Dark } }
 translate x*1.42 transform { RingAt(10.45) }
}
Hotspot("scene334Clue", object { RingsBoard transform RingsBoardAt })
HotspotGrown("scene334Ball", sphere { <-.62,-1.24,-.62>, .11 transform RingsBoardAt }, .01)
