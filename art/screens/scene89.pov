/* bake
folder scenes/scene89_assets
scene89
*/
// Screen 89: the lid of the colour box, on which the game lays discs and dials.
#include "kit.inc"
#include "colour_box.inc"
#include "colour_box_near.inc"
View(<.8,.5,-3>, <.8,.5,0>, 2*degrees(atan2(.88,3)))
Neglect(.3, .8) LightPool(<.7,.6,0>, .8, <1.05,1,.95>, <.45,.5,.62>)
object { ColourLid } object { LidPainting } object { ColourCase }
box { <-2,-1,.9>, <4,3,1> SquareTiles(<.62,.58,.40>, .3) }
object { Block(<-2,-1,-1>, <4,.02,1>, .01) texture { Wood } }
#declare LampColor = <1,.86,.64>; Shine(<-.1,1.6,-1.3>, 1.25, 1.6) NightFill(<2.6,.4,-1.2>, 2, 2)
LidPlaces("scene89", transform { translate 0 })
#for (N,1,3) #declare P = SlotMiddle(N); HotspotArea(concat("scene89Place",str(N,0,0)), P-<.11,.11,0>, P+<.11,.11,.001>) #end
