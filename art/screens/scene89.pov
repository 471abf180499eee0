/* bake
folder scenes/scene89_assets
scene89
*/
// Screen 89: the lid of the colour box, on which the game lays discs and dials.
#include "kitchenette_near.inc"
#include "plaster_near.inc"
#include "colour_box_near.inc"
View(<.8,.5,-3>, <.8,.5,0>, 2*degrees(atan2(.88,3)))
Neglect(.3, .8) LightPool(<.7,.6,0>, .8, <1.05,1,.95>, <.62,.53,.41>)
object { ColourLid } object { LidPainting } object { ColourCase }
union { object { KitchenWalls } object { PlasterPatch } object { TileBorder } object { Worktop } transform { BoxAt inverse } }
#declare LampColor = <1,.86,.64>; Shine(<-.1,1.6,-1.3>, 1.25, 1.6) Shine(<2.7,.9,-1.6>, .26, 2)
LidPlaces("scene89", transform { translate 0 })
#for (N,1,3) #declare P = SlotMiddle(N); HotspotArea(concat("scene89Place",str(N,0,0)), P-<.11,.11,0>, P+<.11,.11,.001>) #end
