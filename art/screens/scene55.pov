/* bake
scene55_assets/scene55
*/
// Close-up 55: the lid of the green key box, on which the game lays its loose tiles.
#include "kit.inc"
#include "key_box.inc"
#declare Cell = <.27808,.26951,.27>;                  // in pictures' heights
#declare BoardAt = <.14899*1.6, 1-.176002, 0>;        // its upper left corner
View(<.8,.5,-12>, <.8,.5,0>, 2*degrees(atan2(.8,12)))
object { KeyLid(0) scale Cell translate BoardAt }
object { Block(<-1,-1,.03>, <3,2,.2>, .01) texture { Concrete } }
#if (!Far) light_source { <-3,5,-5>, rgb <1.25,1.12,.94>*.52 area_light x*1.2, y*1.2, 4, 4 adaptive 1 circular orient } #end
#if (!Far) light_source { <4,0,-6>, rgb <.10,.13,.17> shadowless } #end
WriteBox("board", BoardAt.x/1.6, 1-BoardAt.y, BoardAt.x/1.6+4*Cell.x/1.6, 1-BoardAt.y+3*Cell.y)
