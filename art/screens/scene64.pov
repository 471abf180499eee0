/* bake
scene64
scene64_dooropen       on scene64  Open=1
scene64_jigsawlidoff   on scene64  LidOff=1
scene64_jigsawpieces   on scene64_jigsawlidoff  Pieces=1
scene64_sign_*         on scene64  StairsSign=1
scene64_tube           on scene64  lamp tube
scene64_light1         on scene64  lamp lamp  *.35
scene64_light2         on scene64  lamp hall  *.4
*/
// Screen 64: in the door of the waiting room. At its end a jigsaw box and the way to the stairs (65).
#include "waiting_room.inc"
View(<1.45,1.46,.08>, <2.62,.80,4.4>, 76)
Neglect(.35, 1) LightPool(<2.95,.9,4.0>, 1.9, <1.15,1.05,.95>, <.80,.85,.96>) AirGlow(LittleLampAt+y*.2, .45, <.22,.10,.04>)
WaitingRoom()
#declare LampColor = <1,.70,.40>; Gleam(<.35,2.30,.35>, <1.75,.20,2.40>, 2.1, 40) // from the hall behind us, on those who waited
HotspotArea("scene64to65", <1.9,0,3.0>, <4.2,2.4,4.4>)
Hotspot("scene64Engine", object { Engine translate <.62,0,-.06> transform TrainAt })
Hotspot("scene64Toys", object { ToyChest rotate -y*4 translate <.82,0,3.925> })
