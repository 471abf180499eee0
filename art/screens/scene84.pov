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
#include "office_hatch.inc"
#macro OfficeLamps() // as office_hatch.inc has them, but here they flicker
 object { WorkLamp } object { RoundPanel } AirGlow(WorkLampAt, .4, <1,.62,.25>*.3)
 #declare LampColor = <1,.64,.28>; Called("tube") Shine(WorkLampAt+<0,-.02,-.20>, 2.2, .55)
 #declare LampColor = <1,.72,.40>; Called("picture") Shine(PosterAt+<.42,1.22,-.42>, .7, .8)
 #declare LampColor = <.62,.82,.92>; Called("hall") Shine(<.45,1.75,2.4>, .95, 1.7)
#end
View(<.78,1.5,2.95>, <.30,1.2,6.6>, 72)
Neglect(.55, 1) LightPool(<.6,1.5,6.5>, 1.9, <1.12,1.03,.90>, <.70,.80,.90>)
#declare Swallows = object { DoorSwallows }
Office() object { RoundPoster }
HotspotArea("scene84Floor", <-1.6,.05,4.0>, <1.1,.42,6.3>)
Hotspot("scene84Door", object { OldDoor })
HotspotGrown("scene84to85", object { Poster }, .01)
HotspotGrown("scene84to86", union { object { PanelThing } object { HatchFront } object { CutCable } }, .01)
