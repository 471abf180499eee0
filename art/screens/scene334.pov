/* bake
scene334
*/
// Screen 334: fifteen rings on a board, and a step for those who are small.
#include "ring_hall.inc"
View(Placed(<1.45,-.15,-2.85>,RingsBoardAt), Placed(<-.12,-.13,-.1>,RingsBoardAt), 68.4) // a remark above and the bag below leave all lamps free
Neglect(.7, .8)
LightPool(Placed(<0,-.1,0>,RingsBoardAt), 1.5, <1.45,1.25,.95>, <.55,.68,.85>)
AirBeam(Placed(<0,.95,-.22>,RingsBoardAt), Placed(<0,-1,-.3>,RingsBoardAt), 40, Warm*.2)
RingHall(8, 18) RingHoops(3, 4) Called("board") BoardLamp(1.9)
union { // two arms hold the lamp, in front of the dead hoop
 #for (S,-1,1,2)
  object { Block(<S*.24-.020,.635,-.020>, <S*.24+.020,.695,-.010>, .003) }
  object { Tubing(array[5] {<S*.24,.665,-.015>,<S*.24,.672,-.060>,<S*.24,.715,-.125>,<S*.24,.770,-.175>,<S*.24,.815,-.198>}, .012) }
 #end
 texture { CastIron } transform RingsBoardAt
}
Hotspot("scene334Clue", object { RingsBoard transform RingsBoardAt })
HotspotGrown("scene334Ball", sphere { <-.62,-1.24,-.62>, .11 transform RingsBoardAt }, .01)
Hotspot("scene334Horse", box { <-.56,-.93,-.05>, <-.30,-.65,-.04> transform RingsBoardAt })
Hotspot("scene334Step", object { FootStep translate <1.42,0,0> transform { RingAt(10.45) } })
Hotspot("scene334Box", box { <.885,-1.13,0>, <1.155,-.90,.3> transform RingsBoardAt })
Hotspot("scene334Papers", box { <-1.2,-1.36,-1.0>, <-.7,-1.35,-.5> transform RingsBoardAt })
