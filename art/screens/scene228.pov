/* bake
scene228             Fan1=0 Fan2=0
scene228_fan1_sheet  on scene228  sprite 23 300x216  Fan1=0..344.35
scene228_fan2_sheet  on scene228  sprite 15 300x216  Fan2=0..336
scene228_light1      on scene228  lamp glass *.3
scene228_light2      on scene228  lamp fans *.4
*/
// Screen 228: two coolers, and the computer between them (229).
#include "servers.inc"
#include "servers_far.inc"
View(<-.82,1.62,5.75>, <-.84,.93,8.3>, 63)
Neglect(.4, .8)
RoomItself() Coolers() FarWall()
FarLamp(1.1)
ColdLight(<-.4,2.4,7.0>, .9)
Called("glass") #declare LampColor = <.4,.75,1>; Shine(<-.85,1.15,7.95>, .35, .5)
Called("fans") #declare LampColor = Ice; Shine(Cooler1At+<0,1.5,0>, .5, .6)
HotspotGrown("scene228to229", object { ComputerThing }, .02)
Hotspot("scene228_fan1_sheet", FanOf(1.02, Cooler1At))
Hotspot("scene228_fan2_sheet", FanOf(.80, Cooler2At))
Hotspot("scene228Harbour", object { PrintedHarbour translate HarbourAt })
