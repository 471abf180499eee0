/* bake
scene369
scene369_poster_cb          on scene369  ColorBlind=1
scene369_chemposter_*       on scene369  Written=1
scene369_map_home           on scene369  Sheet1=2
scene369_map_astray_astray  on scene369  Sheet2=1
scene369_map_astray_home    on scene369  Sheet2=2
scene369_map_home_astray    on scene369  Sheet1=2 Sheet2=1
scene369_map_home_home      on scene369  Sheet1=2 Sheet2=2
scene369_ladle              on scene369  Ladle=1
*/
// Screen 369: before the map (330) and the poster (370). A ladle lies in the punch; the candles still burn.
#include "great_lab_feast.inc"
#include "fine_shadows.inc"
View(Placed(<3.25,1.56,-2.62>, CornerAt), Placed(<2.64,1.36,-.1>, CornerAt), 64)
Neglect(.3, .7)
#undef PaperCurl
#macro PaperCurl(A, B, Sag, K) #end // from here one sees that nothing holds them
Feast() BinLight(.85)
#if (LampOn) // takes the violet out of the window's pearl, which from here would tinge paper and pillar
 light_source { Placed(<-1.6,2.2,-2.6>, CornerAt), rgb <0,-.04,-.45>*.55 Wide(x*.5, y*.5, 4, 4) fade_distance 2.6 fade_power 2 }
#end
object { MarkPaper transform CornerAt }
Hotspot("scene369Cake", object { Cake transform CornerAt })
HotspotGrown("scene369Ladle", object { LadleThing transform CornerAt }, .02)
Hotspot("scene369to330", object { MapStand transform MapAt transform CornerAt })
Hotspot("scene369to370", object { PosterThing transform NearPosterAt transform CornerAt })
