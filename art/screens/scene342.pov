/* bake
scene342
scene342_text_*   on scene342  Words=1
*/
// Screen 342: the sign on chlorine's pipe.
#include "steam.inc"
#declare RingBow = -1/11;
#declare SignMiddle = Placed(Placed(<.31,.20,0>,ChlorineSignAt),SteamWayAt(1));
View(Placed(Placed(<.42,.30,-.98>,ChlorineSignAt),SteamWayAt(1)), SignMiddle, 58)
union { SteamCorridor(1, 8) transform SteamWayAt(1) } SteamFloor() SteamCorridorLamps(1)
union { #for (I,0,1) #local P = <.08+I*.46,.46,.006>; cylinder { P, P+y*1.4, .004 } cylinder { P-y*.02, P+y*.02, .0075 } #end // its rods go on to the vault
 texture { Zinc } transform ChlorineSignAt transform SteamWayAt(1) }
HotspotArea("scene342_steam", Placed(RingPlace(<-1.3,.35,3.6>),SteamWayAt(1)), Placed(RingPlace(<2.5,2.9,3.6>),SteamWayAt(1)))
HotspotGrown("scene342Sign", object { ChlorineSign() transform ChlorineSignAt transform SteamWayAt(1) }, .015)
