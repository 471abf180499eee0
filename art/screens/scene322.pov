/* bake
scene322
scene322_report_*   on scene322  Titled=2
scene322_island_*   on scene322  Titled=1
*/
// Screen 322: the major's desk: his papers (323), and photographs laid out like the buttons of a lock (301).
#declare PhotosSeen = 1;
#include "walkway.inc"
View(Placed(<.82,1.66,-.42>, DeskAt), Placed(<.82,.72,.22>, DeskAt), 64)
Walkway() Photos()
#declare TorchSide = .06;
TorchLight(Placed(<.86,.76,.32>, DeskAt), 1.15)
HotspotGrown("scene322to323", object { PapersThing transform DeskAt }, .02)
HotspotGrown("scene322to301", object { PhotosThing }, .0)
Hotspot("scene322Cap", object { MajorsCap transform CapAt })
