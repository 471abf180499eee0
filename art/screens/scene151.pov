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
// The shuttle stands on steel plates, with years of grit between them
union {
 #for (I,0,3)
  #for (J,0,3)
   object {
    Block(<-4.1+I*1.42,-.02,.06+J*1.42>, <-2.70+I*1.42,.014+.003*mod(I+J,2),1.46+J*1.42>, .004)
    texture { TreadPlate translate I }
   }
  #end
 #end
 object { Debris(<-3.4,.015,.3>, <.6,.015,3.6>, 90, .07, 0) } transform ShuttleAt }
HotspotGrown("scene151Hatch", object { ShuttleHatch transform HatchAt transform ShuttleAt }, .02)
HotspotGrown("scene151Battery", object { ShuttleBattery transform HatchAt transform ShuttleAt }, .01)
