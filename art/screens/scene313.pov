/* bake
scene313_covered
scene313_uncovered  on scene313_covered  CrateBare=1
*/
// Screen 313: the crate in the corner, below its cover or bare (314).
#include "watch_room.inc"
View(<2.05,1.30,6.62>, <2.42,.36,5.3>, 58)
WatchWallBetween() WatchBack()
TorchLight(<2.45,.35,5.4>, 1.4)
Hotspot("scene313to314", object { CrateThing transform CrateAt })
