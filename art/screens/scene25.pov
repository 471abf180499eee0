/* bake
scene25
scene25_fan    on scene25  Blades=1
scene25_grate  on scene25  Grate=1 Blades=1
*/
// Screen 25: on the ladder, before the duct.
#include "train_room.inc"
View(DuctAt+<.62,-.12,-1.95>, DuctAt+<-.04,0,.1>, 62)
#include "duct_near.inc"
TrainRoom()
Lamps(.2)
#declare LampColor = <1,.74,.42>; Gleam(DuctAt+<.9,.9,-1.1>, DuctAt, 1.7, 50)
#declare LampColor = <.3,.68,1>; Shine(DuctAt+<.1,.2,1.1>, 2.2, .6) Shine(DuctAt+<-1.4,-.5,-1>, .5, 1.2) // daylight, far up the duct
Neglect(.6, .5)
HotspotArea("scene25Fan", DuctAt-<.5,.5,.13>, DuctAt+<.5,.5,0>)
