/* bake
scene336
*/
// Screen 336, which no way leads to: back from the round room into the corridor.
#include "ring_hall.inc"
#declare TypedPage = texture { pigment { rgb <.74,.73,.67> } finish { emission .28*LampOn } } // its lines, too fine for this distance, would run together into rings
#include "round_room_near.inc"
// Polished long ago: it mirrors only faintly
#declare Underfoot = box { <-45,-.2,-12>, <14,0,40> texture { RingFloor finish { diffuse .8 specular .4 roughness .04 reflection { 0,.11 falloff 3 } } } }
View(Placed(<1.2,1.55,2.4>,RoundAt), Placed(<-.05,1.32,-8>,RoundAt), 63)
RingHall(-4, 18.1) RodEnds(18.09) RingRound() RoundWallThings() RingHoops(4, 5) RoundLamp()
#declare LampColor = <1,.60,.28>; GlobeLamp(Placed(<3.10,2.12,-4.30>,RoundAt), .11, .50) #declare LampColor = Warm; // over the children's coats
Neglect(.45, 1) LightPool(Placed(<-.6,1.4,-1.0>,RoundAt), 1.1, <1.5,1.35,1.12>, <1.04,1.06,1.1>)
