/* bake
scene339
*/
// Screen 339, which no way leads to: a child's drawing, and the lamp in it.
#include "ring_hall.inc"
View(RingPlace(<-.4,1.1,2.2>), RingPlace(<1.8,.88,3.7>), 54)
RingHall(0, 12) RingHoops(2, 3)
#declare LampColor = <1,.62,.28>; Called("oil") Shine(OilLampAt+<-.10,.36,-.05>, .5, .8) #declare LampColor = Warm;
