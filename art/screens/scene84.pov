/* bake
scene84           CabinGone=1
scene84_dw        on scene84  CabinGone=0
scene84_dw_open   on scene84  Lid=1
scene84_door_*    on scene84  DoorTitle=1
scene84_poster_*  on scene84  PosterTitle=1
scene84_light1    on scene84  lamp picture
scene84_light2    on scene84  lamp tube
scene84_light3    on scene84  lamp hall *.6
*/
// Screen 84: the back of the office. From the left its old door, a poster (85), the dumbwaiter and its panel (86).
#include "office.inc"
View(<.78,1.5,2.95>, <.30,1.2,6.6>, 72)
Office()
HotspotArea("scene84Floor", <-1.6,.05,4.0>, <1.1,.42,6.3>)
Hotspot("scene84Door", object { OldDoor })
HotspotGrown("scene84to85", object { Poster }, .01)
HotspotGrown("scene84to86", union { object { PanelThing } object { HatchFront } object { CutCable } }, .01)
