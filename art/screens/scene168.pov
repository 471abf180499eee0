/* bake
scene168
scene168_light1  on scene168  lamp cabin
*/
// Screen 168: the cabin of the telephonists (163).
#include "bulkhead.inc"
View(Placed(<2.4,1.65,-5.4>,CabinAt), Placed(<-.1,1.7,0>,CabinAt), 62)
TheBulkhead()
HotspotArea("scene168Door", Placed(<.45,0,-.03>,CabinAt), Placed(<1.57,2.2,-.02>,CabinAt))
HotspotArea("scene168Notices", Placed(<1.72,1.2,-.03>,CabinAt), Placed(<2.4,1.8,-.02>,CabinAt))
