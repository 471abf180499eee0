/* bake
scene25
scene25_fan    on scene25  Blades=1
scene25_grate  on scene25  Grate=1 Blades=1
*/
// Screen 25: on the ladder, before the duct.
#include "train_room.inc"
View(DuctAt-<.12,-.06,1.55>, DuctAt+<0,0,.2>, 62)
TrainRoom()
Lamps(.75)
HotspotArea("scene25Fan", DuctAt-<.5,.5,.13>, DuctAt+<.5,.5,0>)
