/* bake
scene342
scene342_text_*   on scene342  Words=1
*/
// Screen 342: the sign on chlorine's pipe.
#declare SignOnChains = 1;
#include "steam.inc"
#declare RingBow = -1/11;
#declare Hung = transform { transform ChlorineSignAt transform SteamWayAt(1) }
View(Placed(<.66,.32,-.84>, Hung), Placed(<.40,.21,0>, Hung), 62)
Neglect(.5, .5) Focus(.4, 5) LightPool(Placed(<.31,.25,0>, Hung), .8, <1.1,1.05,1>, <.42,.50,.52>)
union { SteamCorridor(1, 8) transform SteamWayAt(1) } SteamFloor()
union { // From near by: a rim of angle iron, eaten by what leaked, and the chains that go on to the vault
 union {
  #for (I,0,1)
   Block(<-.012,-.012+I*.256,-.012>, <.632,.006+I*.256,.02>, .004)
   Block(<-.012+I*.626,-.012,-.0125>, <.006+I*.626,.262,.02>, .004)
  #end
  FinePaint(<.05,.11,.08>)
 }
 object { EdgeWear(.62, .25, 1) translate <.31,.125,-.0036> }
 #for (I,0,1)
  union {
   object { Block(<-.016,.205,-.016>, <.016,.285,.022>, .004) texture { Brass } }
   object { Screw(.008) translate <0,.228,-.016> }
   object { RustRun(.012, .06) translate <0,.205,-.0045> }
  #for (K,0,39)
   torus {
    .011,.0032 rotate x*90 scale <1,1.6,1> rotate y*(K*90+30) translate <0,.295+K*.026,.006>
    texture { FineRust }
   }
  #end translate x*(.08+I*.46)
  } #end
 transform Hung }
union { // what was left of the gasket that the burst flange held
 #for (I,-1,1) cylinder { RingPlace(<-.96,1.42,LeakS+I*.034-.016>), RingPlace(<-.96,1.42,LeakS+I*.034+.016>), .102-.006*abs(I) } #end
 texture { FineRust } transform SteamWayAt(1) }
#declare LampColor = <1,.92,.72>; Gleam(Placed(<.42,.50,-.50>, Hung), Placed(<.28,.18,0>, Hung), 1.3, 70)
#if (LampOn) light_source { Placed(RingPlace(<.3,1.5,3.6>),SteamWayAt(1)), rgb SteamGreen*1.1 shadowless fade_distance 1 fade_power 2 }
 light_source { Placed(RingPlace(<0,1.9,7.5>),SteamWayAt(1)), rgb SteamAmber*2 shadowless fade_distance 1.3 fade_power 2 } #end
HotspotArea("scene342_steam", Placed(RingPlace(<-1.3,.35,3.6>),SteamWayAt(1)), Placed(RingPlace(<2.5,2.9,3.6>),SteamWayAt(1)))
HotspotGrown("scene342Sign", object { ChlorineSign() transform Hung }, .015)
