/* bake
scene348
scene348_cabinet_iced   on scene348  Cabinet=1
scene348_cabinet_bare   on scene348  Cabinet=2
scene348_cabinet_open   on scene348  Cabinet=3  twin
scene348_shut1          on scene348_cabinet_open  Shut=1
scene348_shut2          on scene348_cabinet_open  Shut=2
scene348_column1_sheet  on scene348_cabinet_open  sprite 5 93x256 Column1=0..4
scene348_column2_sheet  on scene348_cabinet_open  sprite 5 93x256 Column2=0..4
scene348_column3_sheet  on scene348_cabinet_open  sprite 5 93x256 Column3=0..4  twin
scene348_light1         on scene348  lamp cabinet
scene348_light1_open    on scene348_cabinet_open  lamp cabinet
*/
// Screen 348: the forbidden cabinet (349), and the door of the great laboratory (350).
#declare SlateGrain = .22;
#declare WorksNear = 1;
#include "pipe_control.inc"
#include "great_door_near.inc"
View(<3.35,1.5,-.15>, <4.10,1.26,4>, 58)
Neglect(.6, .8) LightPool(<4.0,1.3,3.8>, 1.6, <1.05,1,.95>, <.5,.58,.72>)
ControlRoom() ControlLamps() GreatDoorNear()
Hotspot("scene348to349", box { <-.05,-.05,-.02>, <1.05,1.41,0> transform ControlCabinetAt })
Hotspot("scene348to350", box { <0,0,-.02>, <ControlGreatW,ControlGreatH,0> transform ControlGreatAt })
HotspotGrown("scene348Checklist", object { ClipBoard(6) rotate z*3 translate <2.62,1.12,4.02> }, .01)
Hotspot("scene348Coat", object { HungCoat(1.08, 1) translate <.52,1.76,-.03> rotate y*90 translate <5.89,0,3.98> })
#for (C,1,3) ControlColumnSpot(concat("scene348_column",str(C,0,0),"_sheet"), C) #end ControlColumnSpot("scene348_column3_sheet_cb", 3)
