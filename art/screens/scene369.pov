/* bake
scene369
scene369_poster_cb      on scene369  ColorBlind=1
scene369_chemposter_*   on scene369  Written=1
scene369_paper_placed   on scene369  MapSheets=2
scene369_papers_solved  on scene369  MapSheets=3
scene369_ladle          on scene369  Ladle=1
*/
// Screen 369: before the map (330) and the poster (370). A ladle lies in the punch; the candles still burn.
#include "great_lab_feast.inc"
View(Placed(<3.25,1.56,-2.62>, CornerAt), Placed(<2.64,1.36,-.1>, CornerAt), 64)
Neglect(.3, .7)
Feast()
// The poster's marks stand on its own worn paper
#declare MarkPatches = union {
 #for (I,0,5)
  box { <-.154,-.077,-.0006>, <.154,.080,0> translate <PosterSize.x*(.175+.325*mod(I,3)),PosterSize.y*(.70-.423*int(I/3)),0> }
 #end
}
union {
 object { MarkPatches pigment { rgb <.74,.735,.68> } finish { diffuse .85 } }
 object { Drawing("paper_wear.svg", PosterSize.x, PosterSize.y) scale <1,1,.01> translate -z*.0007 clipped_by { object { MarkPatches scale <1,1,9> } } }
 no_shadow transform NearPosterAt transform CornerAt
}
Hotspot("scene369Cake", object { Cake transform CornerAt })
HotspotGrown("scene369Ladle", object { LadleThing transform CornerAt }, .02)
Hotspot("scene369to330", object { MapStand transform MapAt transform CornerAt })
Hotspot("scene369to370", object { PosterThing transform NearPosterAt transform CornerAt })
