/* bake
scene168
scene168_broom   on scene168  Broom=1
scene168_light1  on scene168  lamp cabin
*/
// Screen 168: the cabin of the telephonists (163).
#declare Inside = 1;
#include "bulkhead.inc"
#include "telephones.inc"
View(Placed(<2.4,1.65,-5.4>,CabinAt), Placed(<-.1,1.7,0>,CabinAt), 62)
TheBulkhead()
union { CabinFittings() transform CabinAt }
#declare LampColor = <1,.60,.24>; Called("cabin") Shine(Placed(<-.25,2.0,2.0>,CabinAt), 1.6, 1.9)
HotspotArea("scene168Door", Placed(<.45,0,-.03>,CabinAt), Placed(<1.57,2.2,-.02>,CabinAt))
HotspotArea("scene168Chairs", Placed(<-2.65,0,-.7>,CabinAt), Placed(<-.6,.95,-.69>,CabinAt))
HotspotArea("scene168Notices", Placed(<1.72,1.2,-.03>,CabinAt), Placed(<2.4,1.8,-.02>,CabinAt))
