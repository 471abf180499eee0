/* bake
scene313_covered
scene313_uncovered  on scene313_covered  CrateBare=1
*/
// Screen 313: the crate in the corner, below its cover or bare (314).
#include "watch_room.inc"
#include "card_table_near.inc"
#include "watch_room_near.inc"
// The rope fills the groove that it presses into the cloth: along that side the folds would hide it
#macro OnCover(S, Down) (CoverPoint(S, Down/CoverFall(S))+CoverOut(S)*(.007+.013*exp(-pow((Down-CoverWaist)/.02,2)))) #end
#if (!CrateBare) #declare CrateSheet = object { CoverOn() } #end
View(<1.74,1.36,6.90>, <2.23,.36,5.35>, 63)
WatchWallBetween() WatchBack() WatchCorner() #if (CrateBare) object { CrateFinery transform CrateAt } #end
#declare TorchBeam = 42; #declare TorchDust = 0;
TorchLight(<2.45,.35,5.4>, 1.2) ThroughOpening()
// Through the opening: the front room, where something blue still glimmers
object { AnyCrate(.55, .34, .40, 2) rotate y*8 translate <1.0,0,3.55> }
ColdGleam(<-.6,2.2,3.2>, <1.2,0,3.7>, 1.7, 42)
// Whoever kept watch here let his coffee grow cold, and burnt match after match
union { CartridgeCase() transform CaseAt }
union { TinCup(<.50,.48,.40>) cylinder { 0, y*.06, .038 Glassy(<.02,.008,.003>) } rotate y*120 scale 1.1 translate <2.72,0,5.66> }
#local S = seed(8); #for (I,0,8) object { SpentMatch scale 1.4 rotate y*360*rand(S) translate <2.30+.26*rand(S),.001+.0004*I,5.93+.10*rand(S)> } #end
Neglect(.4, .6) LightPool(LitStubAt, .70, <1.75,1.28,.78>, <.80,.87,1.0>)
// round each flame
AirGlow(<2.092,.083,5.77>, .10, <.5,.24,.06>) AirGlow(<2.503,.094,5.74>, .10, <.5,.24,.06>)
Hotspot("scene313to314", object { CrateThing transform CrateAt })
WriteBox("scene313Cover", .60, .61, .93, 1)
HotspotArea("scene313Candles", <1.70,0,5.55>, <2.64,.10,5.86>)
