/* bake
scene342
scene342_text_*   on scene342  Words=1
scene342_steam    on scene342  lamp steam *1.1 bare  sprite 20 480x360  Steam=0..0.95
*/
// Screen 342: the sign on chlorine's pipe.
#include "steam.inc"
#declare SteamTiles = texture { SteamTiles finish { diffuse .95 specular .25 roughness .05 reflection { 0, .025 fresnel off } } } // wet, but no mirror
#undef Streak
#macro Streak(W, H, C) sphere { z, .01 } #end // none on the wall: so near, one would see it begin out of nothing
#declare RingBow = -1/11;
#declare Hung = transform { transform ChlorineSignAt transform SteamWayAt(1) }
View(Placed(<.66,.32,-.84>, Hung), Placed(<.40,.21,0>, Hung), 62)
Neglect(.5, .5) Focus(.4, 5) LightPool(Placed(<.31,.25,0>, Hung), .8, <1.1,1.05,1>, <.42,.50,.52>)
#if (Bare) // it passes behind the sign and its chains, which are dark here
 SteamPlumeIn(1, .95, Steam)
 union { ChlorineSign() object { ChlorineChains } transform Hung }
#else
 union { SteamCorridor(1, 8) transform SteamWayAt(1) } SteamFloor()
 #declare LampColor = <1,.92,.72>; Gleam(Placed(<.42,.50,-.50>, Hung), Placed(<.28,.18,0>, Hung), 1.3, 70)
 #if (LampOn) light_source { Placed(RingPlace(<.3,1.5,3.6>),SteamWayAt(1)), rgb SteamGreen*1.1 shadowless fade_distance 1 fade_power 2 }
  light_source { Placed(RingPlace(<0,1.9,7.5>),SteamWayAt(1)), rgb SteamAmber*2 shadowless fade_distance 1.3 fade_power 2 } #end
#end
WriteBox("scene342_steam", .33, 0, 1, .8)
HotspotGrown("scene342Sign", object { ChlorineSign() transform Hung }, .015)
