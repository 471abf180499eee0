/* bake
scene336
*/
// Screen 336, which no way leads to: back from the round room into the corridor.
#include "ring_hall.inc"
View(Placed(<1.2,1.55,2.4>,RoundAt), Placed(<-.2,1.45,-8>,RoundAt), 66)
RingHall(-4, 18.1) RingRound() RingHoops(4, 5) RoundLamp()
