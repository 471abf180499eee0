/* bake
scene151
scene151_open     on scene151  HatchOpen=1
scene151_battery  on scene151_open  CarBattery=1
*/
// Screen 151: the hatch in the shuttle's tail. Four screws, and behind it what the shuttle ran on when the current failed.
#include "cavern.inc"
View(Placed(<-.80,.92,-1.05>,ShuttleAt), Placed(<-.80,.74,0>,ShuttleAt), 52)
Cavern()
CavernLamps()
ShuttleLamp()
#declare LampColor = <1,.84,.60>; Shine(Placed(<-1.3,1.5,-.9>,ShuttleAt), .5, .8)
HotspotGrown("scene151Hatch", object { ShuttleHatch transform HatchAt transform ShuttleAt }, .02)
HotspotGrown("scene151Battery", object { ShuttleBattery transform HatchAt transform ShuttleAt }, .01)
