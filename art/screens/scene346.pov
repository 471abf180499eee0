/* bake
scene346
scene346_cabinet_bare   on scene346  Cabinet=2
scene346_cabinet_open   on scene346  Cabinet=3
scene346_door_open      on scene346  LabOpen=1
scene346_shut1          on scene346_cabinet_open  Shut=1
scene346_shut2          on scene346_cabinet_open  Shut=2
scene346_column1_sheet  on scene346_cabinet_open  sprite 5 93x256 Column1=0..4
scene346_column2_sheet  on scene346_cabinet_open  sprite 5 93x256 Column2=0..4
scene346_column3_sheet  on scene346_cabinet_open  sprite 5 93x256 Column3=0..4
scene346_light1         on scene346  lamp way
scene346_light2         on scene346  lamp cabinet
*/
// Screen 346: the white way ends at the console hall's door (347); on the right it was cut open to the pipe control (348).
#declare SlateGrain = .22;
#include "pipe_control.inc"
#include "great_door_near.inc"
View(<-.85,1.45,-1.65>, <1.05,1.26,4>, 66)
Neglect(.7, 1) LightPool(<1.5,1.2,3.8>, 2.6, <1.2,1.08,.92>, <.36,.44,.58>) AirGlow(<0,2.3,3.85>, .7, Warm*.15)
// The first valve stands before the darkest wall: in black iron it would leave a gap in its pipe
#declare Iron = CastIron; #declare CastIron = ControlCopper;
#declare ControlValves = union { object { ControlValves } object { BigValve(.052, 0, 0) translate <2.25,2.44,3.90> } }
#declare CastIron = Iron;
union { // where the thin pipes from the panel join the thick ones
 object { Block(<1.20,2.35,3.80>, <1.45,2.81,4.0>, .012) FinePaint(<.10,.125,.135>) }
 #for (I,0,3) sphere { <1.225+.20*mod(I,2),2.375+.41*int(I/2),3.80>, .010 texture { ControlCopper } } #end
 #for (I,0,1) cylinder { <1.44,2.44+I*.17,3.90>, <1.475,2.44+I*.17,3.90>, .075 texture { ControlCopper } } #end
}
ControlRoom() ControlLamps() GreatPanes()
#if (LabOpen) ControlBeyond() #end
HotspotArea("scene346to347", <-.7,0,4>, <.7,2.25,4.01>)
HotspotArea("scene346to348", <2.2,.05,3.7>, <4.6,2.7,3.71>)
HotspotGrown("scene346Scarf", union { object { ControlKnitting } object { ControlYarn } }, .01)
HotspotArea("scene346Letters", <-1.66,1.28,3.97>, <-1.06,1.78,3.98>)
HotspotArea("scene346Fuses", <-1.09,1.11,3.90>, <-.72,1.37,3.91>)
HotspotGrown("scene346Supper", object { ControlSupper }, .03)
#for (C,1,3) ControlColumnSpot(concat("scene346_column",str(C,0,0),"_sheet"), C) #end
