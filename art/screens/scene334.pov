/* bake
scene334
*/
// Screen 334: fifteen rings on a board, and a step for those who are small.
#include "ring_hall.inc"
View(RingPlace(<-.85,1.40,9.5>), Placed(<.10,-.12,0>,RingsBoardAt), 58)
RingHall(7, 18) RingHoops(3, 4) Called("board") BoardLamp(1.5)
Hotspot("scene334Clue", object { RingsBoard transform RingsBoardAt })
