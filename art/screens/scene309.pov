/* bake
folder scenes/scene309_assets
scene309
*/
// Screen 309: straight down on the card table, where the game lays the cards.
#include "watch_room.inc"
#include "card_table_near.inc"
#declare TableAcross = .268; // metres that the picture is wide: a card is .235 of it
View(<0,.5,0>, <0,0,.000001>, 2*degrees(atan2(TableAcross/2,.5)))
#declare Baize = CardGreen*<.8,.85,1.25>;
#declare NearFelt = texture { // so near that one sees its fibres, and where sleeves wore it
 pigment {
  average
  pigment_map {
   [1 granite scale .0012 color_map {
    [.1 rgb Baize*.62] [.8 rgb Baize*1.28]
   } ] [1 bozo turbulence .8 octaves 6 scale <.07,.07,.04> color_map { [.2 rgb Baize*.6] [.8 rgb Baize*1.1+.012] }]
  }
 }
 normal { bumps .12 scale .0007 } finish { diffuse .95 } }
box { <-1,-.01,-1>, <1,0,1> texture { NearFelt } }
object { CardGap rotate y*5 translate <.0982,0,.0037> }
#macro Seen(Thing, Size, At) object { Thing scale Size translate At } #end // smaller than life, as the cards are on 312, and as they lie there
Seen(Stakes(13, <-.07,.001,-.014>, <.07,.001,.02>, 11), <.55,.20,.55>, <-.010,0,.066>)
object { CupRing(.020, <.01,.012,.004>) translate <.040,.0002,-.058> } object { Blot(.03, <.012,.014,.004>, .5, 3) translate <-.10,.0001,-.04> }
Seen(object { SardineTin rotate y*24 }, .5, <.090,.005,-.066>)
Seen(object { Knitting translate -y*.004 }, .5, <-.098,0,-.066>)
Seen(union { object { HalfSock translate <.190,0,.030> } object { KnittingNeedles } translate -<.190,0,.030> rotate y*10 }, .5, <-.030,.0005,-.081>)
#if (LampOn) light_source { <.0,.62,-.30>, rgb TorchWhite*.5 spotlight point_at <.035,0,0> radius 2 falloff 16 tightness 0 Wide(x*.05, z*.05, 4, 4) }
 // the candle stands beyond the picture's edge, as on 312
 light_source { <-.098,.05,.125>, rgb <1,.50,.16>*4 fade_distance .085 fade_power 2 Wide(x*.008, z*.008, 3, 3) } #end
ColdGleam(<.35,.16,-.05>, <.11,0,0>, 1.0, 25)
LightPool(<-.07,0,.04>, .15, <1.30,1.04,.76>, <.68,.74,.86>)
HotspotArea("scene309Table", <-.134,0,-.0837>, <.134,.0001,.0837>)
