/* bake
scene218
scene218_dudoor_closed_off  on scene218  LockDoor=1
scene218_dudoor_open        on scene218  LockDoor=2
scene218_vanadium           on scene218_dudoor_open  Powder=1
*/
// Screen 218: the door with the disc lock (205), and the closet behind it (219).
#include "chemical_store.inc"
View(<.42,1.42,1.25>, <1.0,1.13,4.4>, 62)
StoreMood(<.87,1.25,4.4>, 1.3, 1)
DrumRoom()
PoisonLight(PoisonAt)
Hotspot("scene218to219", box { <0,0,0>, <LockDoorW,LockDoorH,.02> transform LockDoorAt })
HotspotGrown("scene218to205", object { LockHatch transform LockDoorAt }, .01)
