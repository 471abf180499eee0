/* bake
scene246_closed
scene246_open         Medicine=1
scene246_spraybottle  on scene246_open  Spray=1
scene246_projslide    on scene246_open  Slide=1
scene246_film1                on scene246_closed  Film=1
scene246_film2                on scene246_closed  Film=2
scene246_film3                on scene246_closed  Film=3
scene246_film4                on scene246_closed  Film=4
*/
// Screen 246: the light box (275) and the medicine cabinet (247).
#include "ward.inc"
View(<2.02,1.58,10.40>, <2.06,1.50,13>, 61)
Ward(4)
Hotspot("scene246to247", object { MedCabinet(Medicine) transform MedAt })
Hotspot("scene246to275", object { XrayThing() })
HotspotArea("lightbox", Placed(<-.5,-.24,0>, XrayAt), Placed(<.5,.24,.001>, XrayAt))
