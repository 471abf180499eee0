/* bake
scene24
scene24_free    on scene24  Inside=2
scene24_empty   on scene24  Inside=3
scene24_hatch   on scene24  Lid=0 Rusty=1
scene24_grease  on scene24  Lid=0
scene24_ladder  on scene24  Ladder=1
*/
// Screen 24: down on the track, which ends here. Between the rails the hatch (26).
#include "train_room.inc"
View(<PitX+.42,-.02,-2.2>, <PitX-.28,-1.36,2.3>, 62)
TrainRoom()
Lamps(1.2) PitLamp()
Hotspot("scene24TrainStopper", object { Buffers })
HotspotGrown("scene24to26", object { HatchHole transform HatchAt }, .02)
