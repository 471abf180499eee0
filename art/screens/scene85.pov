/* bake
scene85
scene85_door_*    on scene85  DoorTitle=1
scene85_poster_*  on scene85  PosterTitle=1
*/
// Screen 85: the poster, which shows the children's lockers the wrong way up.
#include "office.inc"
View(PosterAt+<.10,.58,-1.62>, PosterAt+<.08,.55,0>, 61)
Office()
Hotspot("scene85Poster", object { Poster })
HotspotArea("scene85Title", PosterAt+<.02,.95,-.002>, PosterAt+<.82,1.1,-.001>)
