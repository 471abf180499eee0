/* bake
scene65
scene65_dooropen       on scene65  Open=1
scene65_jigsawlidoff   on scene65  LidOff=1 Note=1
scene65_jigsawpieces   on scene65_jigsawlidoff  Pieces=1
scene65_tube           on scene65  lamp tube
scene65_light1         on scene65  lamp lamp  *.35
scene65_light2         on scene65  lamp hall  *.4
*/
// Screen 65: before the jigsaw box (66). Right the hall that leads to the stairs (67).
#include "waiting_room.inc"
#include "street.inc"
View(<2.20,1.32,1.95>, <3.42,.82,4.4>, 66)
Neglect(.45, .8) LightPool(<2.98,.6,3.95>, 1.2, <1.10,1.03,.95>, <.74,.80,.92>) AirGlow(LittleLampAt+y*.2, .35, <.24,.11,.04>)
WaitingRoom()
object { Pennants(<1.15,1.93,4.37>, <4.17,1.90,4.37>, .20, 17, 3) } // it was to be a feast
// what they drew, taped up at their height
#for (I,0,4)
 union {
  box { <-.13,-.10,0>, <.13,.10,.0008> Matt(Chosen(array[3] {<.60,.57,.47>,<.56,.48,.28>,<.34,.44,.46>}, I)) }
 object {
  #if (I=2 | I=4)
   Picture(35+I, .22, .165)
  #else
   Drawing(Chosen(array[4] {"child_train.svg","puppet_boat.svg","","puppet_swallow.svg"}, I), .22, .165) no_shadow
  #end translate <-.11,-.085,-.0015>
 }
 #for (S,-1,1,2) box { <-.022,-.008,-.0028>, <.022,.008,-.0020> rotate -z*S*40 translate <S*.12,.092,0> Matt(<.50,.38,.17>) no_shadow } #end
 rotate z*8*sin(I*2.3+1) translate <Chosen(array[5] {1.98,2.47,2.80,3.13,2.16}, I),Chosen(array[5] {.66,.84,.90,.83,.95}, I),4.397> } #end
object { TinyChair(TrainColours[1]) rotate x*90 rotate y*28 translate <3.58,.283,3.40> } // they jumped up
object { Papers(<2.3,0,2.9>, <3.0,0,3.3>, 3, 2) } #for (I,0,4) object { Crayon(I) rotate y*(I*77) translate <3.30+.16*sin(I*2),.001,3.05+.13*cos(I*3)> } #end
Hotspot("scene65Shelf", object { ShelfThing })
HotspotGrown("scene65to66", union { object { JigsawTray } object { JigsawLid() transform JigsawAt } }, .02)
HotspotArea("scene65to67", OpeningLow, <4.21,2.1,4.12>)
