/* bake
scene114             Grate=2
scene114_woodenbeam  on scene114  Beam1=1
scene114_anim_sheet  on scene114_woodenbeam  sprite 3 731x600  Grate=0..1
*/
// Screen 114: the food store's door, barred from inside. Somebody nearly had its grating off.
#include "mess_hall.inc"
#include "supper_walls.inc"
View(<-2.72,1.16,8.45>, <-2.72,.96,FarZ>, 60)
Neglect(.6, .7) LightPool(<-2.85,.85,FarZ>, .95, <1.18,1.12,1.04>, <.80,.84,1.0>)
MessHall() SupperWalls() FedThroughTheGrate() FoodStore()
#declare LampColor = <1,.72,.42>; Called("store") Shine(<-3.75,1.75,8.7>, 2.1, 1.3)
#declare LampColor = <1,.62,.30>; Called("inside") Shine(<-2.4,1.9,12.9>, 1.0, 1)
Hotspot("scene114_anim_sheet", box { <-3.40,.06,FarZ>, <-1.55,1.56,FarZ+.001> })
HotspotArea("scene114Door", <-3.35,0,FarZ>, <-2.4,DoorH,FarZ+.01>)
HotspotArea("scene114to115", <-3.25,.42,FarZ>, <-2.5,1.12,FarZ+.01>)
