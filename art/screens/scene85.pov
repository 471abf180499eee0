/* bake
scene85
scene85_door_*    on scene85  DoorTitle=1
scene85_poster_*  on scene85  PosterTitle=1
*/
// Screen 85: the poster, which shows the children's lockers the wrong way up.
#include "office.inc"
View(PosterAt+<.70,.60,-1.86>, PosterAt+<.06,.63,0>, 66)
Neglect(.45, .7) LightPool(PosterAt+<.35,.65,0>, .85, <1.05,.92,.76>, <.42,.56,.74>) AirGlow(PosterAt+<.42,1.24,-.2>, .35, Warm*.1)
Office()
object { RoundPoster }
union { #for (I,0,1) union { object { Swallow3(60+I*50) rotate z*12 } cylinder { 0, y, .0012 } translate <-1.0+I*.22,1.86+I*.12,5.72+I*.25> } #end Matt(<.66,.63,.54>) }
#declare LampColor = <1,.72,.40>; Shine(<1.285,1.78,6.2>, 1.2, .48)
#declare LampColor = <1,.78,.46>; Gleam(PosterAt+<.2,1.3,-1.3>, PosterAt+<-.55,.3,-.2>, 1.0, 36)
Hotspot("scene85Poster", object { Poster })
HotspotArea("scene85Title", PosterAt+<.02,.95,-.002>, PosterAt+<.82,1.1,-.001>)
