/* bake
scene55_assets/scene55
*/
// Close-up 55: the lid of the green key box, on which the game lays its loose tiles.
#include "kit.inc"
#include "key_box.inc"
#include "key_wall.inc"
#declare Cell = <.27808,.26951,.27>;                  // in pictures' heights
#declare BoardAt = <.14899*1.6, 1-.176002, 0>;        // its upper left corner
View(<.8,.5,-12>, <.8,.5,0>, 2*degrees(atan2(.8,12)))
union { KeyLid(0) object { LidWear } scale Cell translate BoardAt }
box { <-1,-1,.3>, <3,2,.4> pigment { gradient y color_map { [.1 rgb <.17,.13,.085>] [.1 rgb .05] [.17 rgb .05] [.17 rgb <.32,.34,.29>] } scale 1.2 translate -y*.01 } normal { bumps .2 scale .01 } }
#if (!Far) light_source { <-.2,2,-1.6>, rgb <1.25,1.08,.82>*.8 fade_distance 2 fade_power 2 area_light x*.4, y*.4, 4, 4 adaptive 1 circular orient } #end
#if (!Far) light_source { <4,0,-6>, rgb <.10,.13,.17> shadowless } #end
WriteBox("board", BoardAt.x/1.6, 1-BoardAt.y, BoardAt.x/1.6+4*Cell.x/1.6, 1-BoardAt.y+3*Cell.y)
