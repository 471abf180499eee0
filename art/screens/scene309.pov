/* bake
folder scenes/scene309_assets
scene309
*/
// Screen 309: straight down on the card table, where the game lays the cards.
#include "watch_room.inc"
#declare TableAcross = .268; // metres that the picture is wide: a card is .235 of it
View(<0,2,0>, <0,0,.000001>, 2*degrees(atan2(TableAcross/2,2)))
#declare NearFelt = texture { // so near that one sees its fibres, and where sleeves wore it
 pigment { average pigment_map { [1 granite scale .0035 color_map { [.1 rgb CardGreen*.62] [.8 rgb CardGreen*1.2] }] [1 bozo turbulence .8 octaves 5 scale <.11,.11,.07> color_map { [.2 rgb CardGreen*.84] [.8 rgb CardGreen*1.04] }] } }
 normal { granite .10 scale .002 } finish { diffuse .95 } }
box { <-1,-.01,-1>, <1,0,1> texture { NearFelt } }
object { Stakes(7, <-.085,.0005,.062>, <.02,.0005,.080>, 11) } object { Stakes(4, <.060,.0005,-.078>, <.11,.0005,-.066>, 4) }
disc { 0, y, .040, .034 pigment { bozo turbulence .8 scale .02 color_map { [.2 rgbt <.02,.02,.005,.95>] [.7 rgbt <.02,.02,.005,.35>] } } no_shadow translate <.112,.0001,.060> } // a wet cup stood here
#for (I,0,5) sphere { 0, 1 scale <.0042-.0005*I,.0012,.0038-.0004*I> pigment { rgb <.56,.50,.34> } finish { specular .3 } translate <-.122+.009*mod(I*2,5),0,.066-.007*I> } #end // wax
object { TinCup(<.50,.48,.40>) translate <-.128,0,-.088> }
#for (I,0,3) union { box { <0,0,-.001>, <.030,.002,.001> pigment { rgb <.50,.36,.18> } } cylinder { <.030,.001,0>, <.039,.001,0>, .0009 texture { Dark } } sphere { <.040,.0012,0>, .0016 texture { Dark } } rotate y*(I*47-20) translate <.04+I*.008,I*.0006,.074> } #end // spent matches
#if (LampOn) light_source { <.10,.62,-.30>, rgb TorchWhite*.95 spotlight point_at <0,0,.005> radius 3 falloff 17 tightness 0 Wide(x*.05, z*.05, 4, 4) }
 light_source { <-.17,.10,.15>, rgb <1,.50,.16>*1.6 fade_distance .13 fade_power 2 Wide(x*.02, z*.02, 3, 3) } #end // the candle
HotspotArea("scene309Table", <-.134,0,-.0837>, <.134,.0001,.0837>)
