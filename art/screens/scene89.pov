/* bake
folder scenes/scene89_assets
scene89
*/
// Screen 89: the lid of the colour box, on which the game lays discs and dials.
#include "kit.inc"
#include "colour_box.inc"
View(<.8,.5,-3>, <.8,.5,0>, 2*degrees(atan2(.8,3)))
object { ColourLid } object { ColourCase }
box { <-2,-1,.9>, <4,3,1> SquareTiles(<.62,.58,.40>, .3) }
object { Block(<-2,-1,-1>, <4,.02,1>, .01) texture { Wood } }
#if (LampOn) light_source { <-3,5,-5>, rgb <1.25,1.12,.94>*.95 Wide(x*1.2, y*1.2, 4, 4) } light_source { <4,0,-6>, rgb <.10,.13,.17> shadowless } #end
LidPlaces("scene89", transform { translate 0 })
#for (N,1,3) #declare P = SlotMiddle(N); HotspotArea(concat("scene89Place",str(N,0,0)), P-<.11,.11,0>, P+<.11,.11,.001>) #end
