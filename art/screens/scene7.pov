/* bake
scene7
scene7_lights1   on scene7  lamp near *.8
scene7_lights2   on scene7  lamp far  *.8
*/
// Screen 7: the lit passage; it bends towards the fork (8).
#declare Current = 1;
#include "tunnel_near.inc"
#declare TunnelRock = RocksOf("tunnel.cave", CoarseStone)
#declare DebrisBed = TunnelRock;
View(<-.1,1.4,10.6>, <-.3,.75,20>, 74)
Tunnel()
object { AirDuct }
union { // the duct turns into the rock where the way bends
 #local End = Way(-1+16*1.35)+<-.66,1.08,0>;
 #local Aside = vnormalize(<-1,-.12,.10>); #local Wall = trace(TunnelRock, End, Aside);
 sphere { End, .15 } cylinder { End, Wall+Aside*.4, .15 } cylinder { End+Aside*.16, End+Aside*.22, .172 } cylinder { Wall-Aside*.10, Wall+Aside*.3, .215 }
 FinePaint(<.13,.18,.19>)
}
object { Debris(<-1.5,-1.5,11.6>, <1.5,-1.5,17>, 420, .075, 0) } object { Debris(<.9,-1.5,11.4>, <1.7,-1.5,16>, 70, .20, 0) }
object { Lagging(3.6, 10, 8) rotate -y*93 translate <-1.2,0,11.6> }
union { // what fell from the cart, and what was set down for a moment
 object { Suitcase(.55, .38, .17, <.05,.09,.16>) rotate y*35 translate <-1.1,0,14.3> }
 object { Suitcase(.36, .25, .17, <.28,.17,.05>) rotate y*-20 translate <-1.05,0,13.85> }
 object { Suitcase(.66, .44, .17, <.12,.05,.03>) rotate x*82 rotate y*-28 translate <.8,.18,13.4> }
 object { Papers(<.3,.04,13.2>, <1.1,.04,13.9>, 4, 5) } }
object { HungCoil(.2, texture { Sackcloth }) rotate -y*93 translate <-1.28,1.7,13.2> }
union { object { Block(<0,0,0>, <.3,.3,.01>, .004) texture { FineSteel } } object { Label(23, .29, .29) translate <.005,.005,-.001> } // points to the mouth
 scale <-1,1,1> rotate -y*93 translate <-1.33,1.35,14.4> }
#if (LampOn) light_source { <.3,1.5,8>, rgb <.14,.30,.62> fade_distance 4 fade_power 2 shadowless } #end // the dusk, from behind
#if (LampOn) light_source { <.5,2.0,9.4>, rgb LampGlow*1.1 fade_distance 2.5 fade_power 2 shadowless } #end // the lamp that hangs behind us
// the floor gives some back, or ledges are black from below
#if (LampOn) light_source { <.75,.12,12.6>, rgb LampGlow*.3 shadowless fade_distance 1.4 fade_power 2 } #end
Called("near") RoadLamp(2, 3.6)
Called("far")  RoadLamp(3, 4)
#declare LampColor = Cold; Tube(<-1.2,2.75,25.6>, 1.2, x, 1.6) // at the fork, which glows warm on its left and cold on its right
Halo(<-4,1.5,31>, 2.2, <.06,.028,.010>) Halo(<1.6,1.5,31>, 2.2, <.012,.03,.055>)
Neglect(.4, 1) LightPool(<.5,.6,14.4>, 2, <1.25,1.1,.95>, <.45,.68,1>)
AirGlow(Way(14.2)+y*.82, .55, LampGlow*.2)
HotspotArea("scene7to8", <-2.2,0,18>, <.4,2.6,18.1>)
Hotspot("scene7Cart", object { Trolley rotate -z*4 rotate y*24 translate <.82,-.02,14.7> })
