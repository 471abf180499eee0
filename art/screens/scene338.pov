/* bake
scene338
scene338_smoke1anim__sheet  on scene338  lamp steam *1.3 bare  sprite 20 480x360  Steam=0..0.95
scene338_light1             on scene338  lamp corridor
*/
// Screen 338: propane's corridor. Behind the steam it goes on to 351. Somebody tried it with an umbrella.
#include "steam.inc"
#declare SteamTiles = texture { SteamTiles finish { diffuse .95 specular .25 roughness .05 reflection { 0, .025 fresnel off } } } // wet, but no mirror
#macro SteamFarLamps() object { RingSheet(7.4, 7.52, 20, 160, .03) pigment { rgb .5 } finish { emission <.5,.28,.12>*(strcmp(Alone,"")=0) } no_shadow } #end
#declare RingBow = 1/11;
View(Placed(<.30,1.52,-.15>,SteamWayAt(-1)), Placed(RingPlace(<-.12,1.12,3.2>),SteamWayAt(-1)), 66)
#if (Bare) SteamPlumeIn(-1, .95, Steam) #else
union { SteamCorridor(-1, 8) #local S = seed(6);
 #for (I,45,86) // from here one sees the duckboards go on round the bend
  object { Block(<-.42,.015,0>, <.42,.04,.12>, .006) Varnished(<.24,.15,.08>*(.7+.6*rand(S))) rotate y*(4*rand(S)-2) transform { RingAt(.3+I*.16) } }
 #end
 transform SteamWayAt(-1) }
 SteamFloor() SteamCorridorLamps(-1) #end
#declare RingBow = 1/11;
HotspotArea("scene338_smoke1anim__sheet", Placed(RingPlace(<-2.3,-.5,2.6>),SteamWayAt(-1)), Placed(RingPlace(<2.3,2.95,2.6>),SteamWayAt(-1)))
HotspotArea("scene338to351", Placed(RingPlace(<-1.0,.25,3.2>),SteamWayAt(-1)), Placed(RingPlace(<1.0,2.3,3.2>),SteamWayAt(-1)))
HotspotGrown("scene338Umbrella", object { UmbrellaThing transform SteamWayAt(-1) }, 0)
Hotspot("scene338Socks", union { SteamSocks() transform SteamWayAt(-1) })
Neglect(.7, .8) LightPool(Placed(RingPlace(<0,1.2,4.2>),SteamWayAt(-1)), 1.7, <1.08,1.04,1>, <.80,.83,.88>)
