/* bake
scene322
scene322_report_*   on scene322  Titled=2
scene322_island_*   on scene322  Titled=1
*/
// Screen 322: the major's desk: his papers (323), and photographs laid out like the buttons of a lock (301).
#declare PhotosSeen = 1;
#declare PencilPaint = texture { pigment { rgb <.36,.03,.018> } } // its gloss made it white
#include "walkway.inc"
View(Placed(<.90,1.52,-.62>, DeskAt), Placed(<.82,.83,.36>, DeskAt), 66)
#declare IslandThing = object { IslandThing no_shadow } // or the lamp would write its words twice
Walkway() Photos()
#declare TorchSide = .06; #declare TorchBeam = 32; #declare TorchDust = 0;
TorchLight(Placed(<1.2,.76,.32>, DeskAt), .9)
ColdGleam(Placed(<2.6,1.5,.2>, DeskAt), Placed(<1.3,1.15,.85>, DeskAt), 1.1, 24) // from the pool
NightFill(Placed(<.8,.45,-.55>, DeskAt), 3.2, .7)
AirGlow(LampAt+y*.3, .22, Warm*.15) Neglect(.35, .5)
HotspotGrown("scene322to323", object { PapersThing transform DeskAt }, .02)
HotspotGrown("scene322to301", object { PhotosThing }, .0)
HotspotGrown("scene322Cap", object { MajorsCap transform CapAt }, .008)
