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
// The lamps' cables end in a box on the sloping wall
union {
 object { Block(<.885,-1.13,.0>, <1.155,-.90,.3>, .012) FinePaint(<.20,.23,.24>) }
 #for (I,0,2) object { Drum(.024,.022,.004) texture { Brass } translate <.95+I*.07,-.902,.10> } #end
 #for (I,0,3) object { Screw(.009) translate <1.02+(mod(I,2)-.5)*.22,-1.015+(int(I/2)-.5)*.18,-.001> } #end
 transform RingsBoardAt
}
union { // the step's treads, and the slot by which one carries it
 #for (S,-1,1,2) object { Block(<-.195,.222,S*.088-.026>, <.195,.229,S*.088+.026>, .002) texture { BlackRubber } } #end
 object { Block(<-.055,.222,-.014>, <.055,.2262,.014>, .001) texture { Dark } }
 translate x*1.42 transform { RingAt(10.45) }
}
Hotspot("scene334Clue", object { RingsBoard transform RingsBoardAt })
HotspotGrown("scene334Ball", sphere { <-.62,-1.24,-.62>, .11 transform RingsBoardAt }, .01)
