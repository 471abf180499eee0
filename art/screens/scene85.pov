/* bake
scene85
scene85_door_*    on scene85  DoorTitle=1
scene85_poster_*  on scene85  PosterTitle=1
*/
// Screen 85: the poster, which shows the children's lockers the wrong way up.
#include "office.inc"
#include "dark_fingers.inc"
View(PosterAt+<.70,.60,-1.86>, PosterAt+<.06,.63,0>, 66)
Neglect(.45, .7) LightPool(PosterAt+<.35,.65,0>, .85, <1.05,.92,.76>, <.42,.56,.74>) AirGlow(PosterAt+<.42,1.24,-.2>, .35, Warm*.1)
#declare Swallows = object { DoorSwallows }
Office()
object { RoundPoster }
union { object { TapedPicture(11, .15, .15, -5) translate <-.475,.10,.05> } object { TiedTag(.05, -6) scale 1.2 translate <-.45,-.07,.05> } translate PanelAt }
#declare LampColor = <1,.72,.40>; Shine(<1.285,1.78,6.2>, 1.2, .48)
#declare LampColor = <1,.78,.46>; Gleam(PosterAt+<.2,1.3,-1.3>, PosterAt+<-.55,.3,-.2>, 1.0, 36)
Hotspot("scene85Poster", object { Poster })
HotspotArea("scene85Title", PosterAt+<.02,.95,-.002>, PosterAt+<.82,1.1,-.001>)
