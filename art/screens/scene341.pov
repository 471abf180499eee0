/* bake
scene341
scene341_text_*             on scene341  Words=1
scene341_smoke2_anim_sheet  on scene341  lamp steam *1.3 bare  sprite 20 480x360  Steam=0..0.95
*/
// Screen 341: chlorine's corridor, its sign (342), and behind the steam the way to 343.
#include "steam.inc"
#declare SteamTiles = texture { SteamTiles finish { diffuse .95 specular .25 roughness .05 reflection { 0, .025 fresnel off } } } // wet, but no mirror
#declare RingBow = -1/11;
View(Placed(<-.20,1.50,-.15>,SteamWayAt(1)), Placed(RingPlace(<.05,1.12,3.2>),SteamWayAt(1)), 66)
#if (Bare) SteamPlumeIn(1, .95, Steam) #else union { SteamCorridor(1, 8) transform SteamWayAt(1) } SteamFloor() SteamCorridorLamps(1) #end
#declare RingBow = -1/11;
HotspotArea("scene341_smoke2_anim_sheet", Placed(RingPlace(<-2.3,-.5,2.6>),SteamWayAt(1)), Placed(RingPlace(<2.3,2.95,2.6>),SteamWayAt(1)))
HotspotArea("scene341to343", Placed(RingPlace(<-1.0,.25,3.2>),SteamWayAt(1)), Placed(RingPlace(<1.0,2.3,3.2>),SteamWayAt(1)))
HotspotGrown("scene341to342", object { ChlorineSign() transform ChlorineSignAt transform SteamWayAt(1) }, .015)
Neglect(.55, .5) LightPool(Placed(RingPlace(<0,1.2,4.2>),SteamWayAt(1)), 1.7, <1.08,1.04,1>, <.80,.83,.88>)
