/* bake
scene323
scene323_islandbase_*  on scene323  Titled=1
scene323_reportbase_*  on scene323  Titled=2
scene323_base_island   HeldPage=1
scene323_island_*      on scene323_base_island   Titled=3
scene323_base_papers1  HeldPage=2
scene323_page1_*       on scene323_base_papers1  Titled=2
scene323_base_papers2  HeldPage=3
scene323_page2_*       on scene323_base_papers2  Titled=2
scene323_base_papers3  HeldPage=4
scene323_page3_*       on scene323_base_papers3  Titled=2
*/
// Screen 323: the major's papers; each can be held near, and the report has three pages.
#declare PencilPaint = texture { pigment { rgb <.55,.055,.032> } } // its gloss would make it pink
#include "walkway.inc"
#declare OverPapers = <.47,DeskTop,.30>;
View(Placed(OverPapers+<0,.74,-.36>, DeskAt), Placed(OverPapers, DeskAt), 56)
#declare IslandThing = object { IslandThing no_shadow } // or the lamp would write its words twice
MajorsNiche()
#switch (HeldPage) #case (0) #break
 #case (1) object { IslandSheet translate <-SheetW/2,-SheetH/2,0> BeforeEye(.47) } #break
 #else object { ReportOpen(HeldPage-1) translate <0,-SheetH/2,0> BeforeEye(.47) } #end
#declare TorchSide = .08; #declare TorchBeam = select(HeldPage,44,44,52); #declare TorchDust = 0;
TorchLight(EyeAt+EyeZ*select(HeldPage,.8,.8,.47)+EyeY*.03, select(HeldPage,.3,.3,.8))
NightFill(Placed(<1.1,1.1,.1>, DeskAt), 2.2, .6)
Hotspot("scene323IslandPapers", object { IslandThing transform DeskAt })
Hotspot("scene323ReportPapers", object { ReportThing transform DeskAt })
WriteBox("scene323Background", 0, 0, 1, 1) WriteBox("scene323IslandForeground", .26, .03, .74, .97) WriteBox("scene323PapersForeground", .44, .05, .56, .95)
WriteBox("scene323PapersPrevPage", .04, .04, .44, .96) WriteBox("scene323PapersNextPage", .56, .04, .96, .96)
