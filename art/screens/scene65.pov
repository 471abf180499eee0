/* bake
scene65
scene65_title_*        on scene65  Title=1
scene65_dooropen       on scene65  Open=1
scene65_jigsawlidoff   on scene65  LidOff=1 Note=1
scene65_jigsawpieces   on scene65_jigsawlidoff  Pieces=1
scene65_tube           on scene65  lamp tube
scene65_light1         on scene65  lamp lamp  *.35
scene65_light2         on scene65  lamp hall  *.4
*/
// Screen 65: before the jigsaw box (66). Right the hall that leads to the stairs (67).
#include "waiting_room.inc"
View(<2.20,1.32,1.95>, <3.42,.82,4.4>, 66)
Neglect(.45, .8) LightPool(<2.98,.6,3.95>, 1.2, <1.10,1.03,.95>, <.74,.80,.92>) AirGlow(LittleLampAt+y*.2, .35, <.24,.11,.04>)
#declare ChairTrain = sphere { -y*9, .1 } // behind whoever stands here; only its smoke would reach into the picture
WaitingRoom()
#if (!Open) union { object { LockStaple } object { LockKeeper } transform LockOnDoor translate <5.0,0,2.02> } #end
// The little lamp's shade lets a round, warm pool fall on the wall behind it and on the cloth
Called("lamp")
#if (LampOn) light_source { LittleLampAt+<0,.21,-.02>, rgb <1,.20,0>*3.4 shadowless fade_distance .16 fade_power 2 } #end
LampDone()
Hotspot("scene65Shelf", intersection { object { ShelfThing } plane { -y, -1.18 } }) // without its brackets: drawings hang between them
HotspotGrown("scene65to66", union { object { JigsawTray } object { JigsawLid() transform JigsawAt } }, .02)
HotspotArea("scene65to67", OpeningLow, <4.21,2.1,4.12>)
