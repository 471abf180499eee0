/* bake
scene226
scene226_fan_sheet  on scene226  sprite 5 168x80  Fan2=0..72
scene226_quad1    on scene226  lamp quad1 unlit
scene226_quad2    on scene226  lamp quad2 unlit
scene226_quad3    on scene226  lamp quad3 unlit
scene226_quad4    on scene226  lamp quad4 unlit
scene226_quad5    on scene226  lamp quad5 unlit
scene226_quad6    on scene226  lamp quad6 unlit
scene226_quad7    on scene226  lamp quad7 unlit
scene226_quad8    on scene226  lamp quad8 unlit
scene226_light1   on scene226  lamp aisle
scene226_light2   on scene226  lamp end
scene226_light3   on scene226  Busy=1
scene226_light4   on scene226  Busy=2
scene226_light5   on scene226  Busy=3
*/
// Screen 226: the aisle between the racks; at its end eight red lights (227), the coolers and the computer (228).
#declare LedsOut = .25;
#include "servers.inc"
#include "servers_far.inc"
View(<-.22,1.48,3.55>, <.14,1.22,8>, 62)
Neglect(.4, 1) AirGlow(<-.14,2.1,8.7>, .8, <1,.55,.22>*.35)
RoomItself() Aisle() BehindAisle() FarWall()
FarLamp(1.5)
Called("aisle") ColdLight(<0,2.3,4.4>, .9)
Called("end") ColdLight(<.2,2.3,7.0>, 1.5)
Hotspot("scene226_fan_sheet", FanOf(.80, Cooler2At))
Hotspot("scene226to227", object { PatternRack translate PatternAt })
Hotspot("scene226to228", union { object { ComputerThing } object { ComputerTable } object { Cooler2 translate Cooler2At } })
