/* bake
scene339
*/
// Screen 339, which no way leads to: a child's drawing, and the lamp in it.
#include "ring_hall.inc"
#include "ring_artist.inc"
View(RingPlace(<-.35,1.02,1.0>), RingPlace(<1.10,.62,4.1>), 58)
RingHallFrom0(14) RingHoops(2, 4)
#declare LampColor = <1,.62,.28>; Called("oil") Shine(OilLampAt+<-.14,.42,-.08>, .75, .8) #declare LampColor = Warm;
object { ArtistsPlace }
Neglect(.5, .7) AirGlow(OilLampAt+y*.25, .16, <.5,.24,.06>) LightPool(OilLampAt+y*.4, 1.2, <1.25,1.08,.85>, <.85,.95,1.08>)
