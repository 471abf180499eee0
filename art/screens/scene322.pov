/* bake
scene322
scene322_report_*   on scene322  Titled=2
scene322_island_*   on scene322  Titled=1
*/
// Screen 322: the major's desk: his papers (323), and photographs laid out like the buttons of a lock (301).
#declare PhotosSeen = 1;
#include "walkway.inc"
View(Placed(<.84,1.62,-.44>, DeskAt), Placed(<.84,.76,.31>, DeskAt), 65)
Walkway() Photos()
#declare TorchSide = .06; #declare TorchBeam = 46; #declare TorchDust = 0;
TorchLight(Placed(<.86,.76,.32>, DeskAt), 1.25)
HotspotGrown("scene322to323", object { PapersThing transform DeskAt }, .02)
HotspotGrown("scene322to301", object { PhotosThing }, .0)
Hotspot("scene322Cap", object { MajorsCap transform CapAt })
