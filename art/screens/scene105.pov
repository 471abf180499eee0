/* bake
scene105_assets/scene105
*/
// Close-up 105: the board of the lift's fuse box, on which the game lays the fuses.
#include "kit.inc"
#include "fuse_board.inc"
View(<.8,.5,-12>, <.8,.5,0>, 2*degrees(atan2(.8,12)))
object { FuseBoard } object { BoxRim }
#if (LampOn) light_source { <-2,3.7,-6>, rgb <1.25,1.05,.80>*.9 Wide(x*1.2, y*1.2, 4, 4) } light_source { <4,0,-6>, rgb <.10,.14,.16> shadowless } #end
WriteBox("scene105MainPanel", .03, .03, .97, .97)
