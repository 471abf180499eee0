/* bake
scene151
scene151_open     on scene151  HatchOpen=1
scene151_battery  on scene151_open  CarBattery=1
*/
// Screen 151: the hatch in the shuttle's tail. Four screws, and behind it what the shuttle ran on when the current failed.
#include "shuttle_near.inc"
View(Placed(<-1.28,.98,-1.12>,ShuttleAt), Placed(<-.82,.76,0>,ShuttleAt), 60) Neglect(.6, .35) Focus(.3, 2.6)
LightPool(Placed(<-.85,.75,0>,ShuttleAt), .5, <1,.95,.88>, <.4,.5,.66>)
Cavern() object { ShuttleFinery }
CavernLamps()
ShuttleLamp() TailLights()
// The ground is what was blasted out of the rock, crushed
Strewn(CavernRock, Placed(<-3.6,-.2,-.2>,ShuttleAt), Placed(<1.2,.1,3.4>,ShuttleAt), 3200, .075, 3)
HotspotGrown("scene151Hatch", object { ShuttleHatch transform HatchAt transform ShuttleAt }, .02)
HotspotGrown("scene151Battery", object { ShuttleBattery transform HatchAt transform ShuttleAt }, .01)
