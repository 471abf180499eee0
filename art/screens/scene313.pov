/* bake
scene313_covered
scene313_uncovered  on scene313_covered  CrateBare=1
*/
// Screen 313: the crate in the corner, below its cover or bare (314).
#include "watch_room.inc"
View(<1.90,1.25,6.72>, <2.50,.40,5.3>, 64)
WatchWallBetween() WatchBack()
#declare TorchBeam = 42;
TorchLight(<2.45,.35,5.4>, 1.4)
Hotspot("scene313to314", object { CrateThing transform CrateAt })
