/* bake
scene189
scene189_projector_lid      on scene189  Lid=1
scene189_projector_on       on scene189  Shining=1 Lever=1
scene189_slide_open         on scene189  Tray=1
scene189_slide_blue         on scene189  Tray=1 Slide=1
scene189_slide_green        on scene189  Tray=1 Slide=2
scene189_slide_yellow       on scene189  Tray=1 Slide=3
scene189_suctioncups        on scene189  Cups=1
scene189_networkcard        on scene189  Card=1
scene189_light1             on scene189  lamp beam *.36
*/
// Screen 189: the projection room as one enters it: the machine (192) in its beam, the bench (191), films in tins.
#declare Empty = 1;
#include "projector_near.inc"
View(<-1.42,1.74,-2.05>, <.52,1.0,.75>, 62) BoothMood(1) FootlightGlow()
ProjectionRoom() object { BoothFittings } LooseTray(Tray, .003)
WireField()
HotspotGrown("scene189Shelves", object { TinShelf translate <-1.95,0,GlassZ-.45> }, 0)
HotspotGrown("scene189to191", union { object { Bench } object { Washing } }, .005)
HotspotGrown("scene189to192", union { object { Body } object { WindowWall clipped_by { box { PaneLow-.1, PaneHigh+.1 } } } }, .005)
