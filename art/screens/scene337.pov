/* bake
scene337_closed
scene337_open            on scene337_closed  Open=1
scene337_lid_anim_sheet  on scene337_closed  sprite 15 400x400  Lid=0..1
*/
// Screen 337: the hatch of the cold cellar (355). Under the lid is its lock (326); the game lights the rings.
#include "steam.inc"
View(<-.10,1.72,-1.62>, <.02,.02,.02>, 56)
SteamRoom() SteamLamps()
Hotspot("scene337Hatch", object { HatchHole })
HotspotGrown("scene337to326", union { HatchLid(0) }, .01)
Hotspot("scene337to355", object { HatchHole })
HotspotArea("scene337_lid_anim_sheet", <-.46,.05,-.46>, <.46,.75,.46>)
HotspotGrown("scene337Mittens", object { MittensThing }, .01)
#for (N,1,15) Hotspot(concat("ring",str(N,0,0)), cylinder { -z*.001, 0, .075 translate HatchRingOf(N) transform HatchLockAt }) #end
