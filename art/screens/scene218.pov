/* bake
scene218
scene218_dudoor_closed_off  on scene218  LockDoor=1
scene218_dudoor_open        on scene218  LockDoor=2
scene218_vanadium           on scene218_dudoor_open  Powder=1
*/
// Screen 218: the door with the disc lock (205), and the closet behind it (219).
#include "open_sack_near.inc"
#include "chemical_store.inc"
#include "poison_near.inc"
View(<.42,1.42,1.25>, <1.0,1.13,4.4>, 62)
Neglect(.6, 1) LightPool(<.87,1.3,4.4>, 1.05, <1.35,1.2,1>, <.42,.58,.70>) AirBeam(<.87,2.42,3.65>, <.87,0,3.9>, 42, <1,.68,.34>*.13)
DrumRoom() #if (LockDoor=2) union { PoisonLeak() SideReagents() transform PoisonAt } #end
PoisonLight(PoisonAt)
Hotspot("scene218to219", box { <0,0,0>, <LockDoorW,LockDoorH,.02> transform LockDoorAt })
HotspotGrown("scene218to205", object { LockHatch transform LockDoorAt }, .01)
HotspotArea("scene218Board", <-.60,1.20,DrumEnd-.02>, <-.06,1.86,DrumEnd>)
