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
torus { .037,.0022 translate <.118,-.0010,.072> pigment { rgb <.012,.035,.016> } } // a wet cup stood here
object { TinCup(<.50,.48,.40>) translate <-.128,0,-.088> }
#for (I,0,3) cylinder { 0, x*.040, .0010 BoardTexture(<.04,.002,.002>) rotate y*(I*37-20) translate <.04+I*.008,.001,.070> } #end
#if (LampOn) light_source { <.10,.62,-.30>, rgb TorchWhite*1.25 spotlight point_at <0,0,.005> radius 5 falloff 24 tightness 0 Wide(x*.05, z*.05, 4, 4) } #end
HotspotArea("scene309Table", <-.134,0,-.0837>, <.134,.0001,.0837>)
