/* bake
scene313_covered
scene313_uncovered  on scene313_covered  CrateBare=1
*/
// Screen 313: the crate in the corner, below its cover or bare (314).
#include "watch_room.inc"
#include "watch_corner.inc"
View(<1.74,1.36,6.90>, <2.23,.36,5.35>, 63)
WatchWallBetween() WatchBack() WatchCorner()
#declare TorchBeam = 42;
TorchLight(<2.45,.35,5.4>, 1.2)
Neglect(.5, .6) LightPool(LitStubAt, .45, <1.75,1.25,.72>, <.92,.98,1.06>) AirGlow(LitStubAt+y*.05, .12, <.5,.24,.06>)
Hotspot("scene313to314", object { CrateThing transform CrateAt })
HotspotArea("scene313Candles", <1.70,0,5.55>, <2.64,.10,5.86>)
