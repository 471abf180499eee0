/* bake
scene366
scene366_poster_cb          on scene366  ColorBlind=1
scene366_chemposter_*       on scene366  Written=1
scene366_bin_open           on scene366  Bin=1
scene366_paper              on scene366_bin_open  BinHolds=1
scene366_map_home           on scene366  Sheet1=2
scene366_map_astray_astray  on scene366  Sheet2=1
scene366_map_astray_home    on scene366  Sheet2=2
scene366_map_home_astray    on scene366  Sheet1=2 Sheet2=1
scene366_map_home_home      on scene366  Sheet1=2 Sheet2=2
scene366_ladle              on scene366  Ladle=1
*/
// Screen 366: the corner: the bin with its curious lock (371), the map, the chemists' poster and what is left of a feast (369).
#declare GateSteel = texture { // turned, so that it shines in rays
 pigment { radial frequency 4 sine_wave color_map { [0 rgb <.17,.185,.20>] [.5 rgb <.26,.285,.31>] [1 rgb <.52,.56,.60>] } rotate x*90 }
 finish { diffuse .7 specular .25 roughness .03 }
}
#include "great_lab_feast.inc"
#include "fine_shadows.inc"
View(Placed(<2.75,1.52,-3.85>, CornerAt), Placed(<1.86,1.13,0>, CornerAt), 66)
Neglect(.3, 1)
Feast() BinLight(.85)
#if (LampOn) light_source { Placed(<-.5,2.1,-1.2>, CornerAt), rgb <.90,.80,.25>*.80 shadowless fade_distance 1 fade_power 2 } #end // so that the paper is as green left of the pillar
object { MarkPaper transform CornerAt }
union { // on the bin's lid: its maker's plate, and a note
 object { Engraving(17, .13, .09) translate <.040,-.137,-.001> }
 object { PinnedPaper(.105, .13, 0) rotate z*-7 translate <.335,.075,-.001> }
 scale .92 translate <.5,.325-BinLidL,-.0035> rotate x*109*Bin translate y*BinLidL transform BinLidAt transform NearBinAt
}
HotspotGrown("scene366to371", union { object { BinBody } object { BinLid transform BinLidAt } transform NearBinAt }, .005)
Hotspot("scene366to369", union { object { MapStand transform MapAt } object { PosterThing transform PosterAt } object { CakeTable } transform CornerAt })
Hotspot("scene366Blueprint", object { FramedBlueprint translate <-.14,0,.05> transform CornerAt })
