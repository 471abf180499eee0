/* bake
scene24
scene24_hatch   on scene24  Lid=0 Rusty=1
scene24_grease  on scene24  Lid=0
*/
// Screen 24: down on the track, which ends here. Between the rails the hatch (26).
#include "train_room.inc"
View(<PitX+.55,.12,-2.9>, <PitX-.02,-1.02,2.6>, 62)
TrainRoom()
Lamps(1.2)
Hotspot("scene24TrainStopper", object { Buffers })
HotspotGrown("scene24to26", object { HatchHole transform HatchAt }, .02)
