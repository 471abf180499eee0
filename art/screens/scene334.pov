/* bake
scene334
*/
// Screen 334: fifteen rings on a board, and a step for those who are small.
#include "ring_hall.inc"
View(RingPlace(<-1.25,1.45,9.3>), Placed(<.06,-.16,0>,RingsBoardAt), 60)
RingHall(7, 18) RingHoops(3, 4) Called("board") BoardLamp(1.9)
Hotspot("scene334Clue", object { RingsBoard transform RingsBoardAt })
