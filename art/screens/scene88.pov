/* bake
scene88
scene88_imgsheet_sheet  on scene88  sprite 8 800x608  Lid=0..1
scene88_open            on scene88  Lid=1
*/
// Screen 88: the dumbwaiter's panel. Behind its lid the dials still stand as they have to.
#include "office_hatch.inc"
View(PanelAt+<-.42,.10,-1.50>, PanelAt+<.03,.03,0>, 46)
Neglect(.4, .4)
Office()
Hotspot("scene88_imgsheet_sheet", box { PanelAt+<-.39,-.30,-.06>, PanelAt+<.40,.30,-.059> })
HotspotGrown("scene88GreenLight", box { PanelAt+<.12,.04,-.03>, PanelAt+<.225,.14,-.02> }, .02)
HotspotGrown("scene88RedLight", box { PanelAt+<.12,-.14,-.03>, PanelAt+<.225,-.04,-.02> }, .02)
HotspotArea("scene88Handle", PanelAt+<-.345,-.205,-.07>, PanelAt+<0,.205,-.06>)
HotspotArea("scene88DoorOpen", PanelAt+<0,-.205,-.07>, PanelAt+<.345,.205,-.06>)
HotspotArea("scene88Puzzle", PanelAt+<-.345,-.205,-.07>, PanelAt+<-.005,.205,-.06>)
