/* bake
folder scenes/scene105_assets
scene105
scene105_live  on scene105  Live=1
*/
// Close-up 105: the board of the lift's fuse box, on which the game lays the fuses.
#include "kit.inc"
#include "fuse_board.inc"
View(<.8,.5,-12>, <.8,.5,0>, 2*degrees(atan2(.8,12)))
object { FuseBoard } object { BoardFittings } object { BoxRim }
#if (Live) object { LiveGauge } #end
Neglect(.5, .7) LightPool(<.75,.62,0>, .7, <1.1,1.05,1>, <.5,.58,.75>)
#for (N,1,12)
 union {
  #for (S,-1,1,2) object { Screw(.013) translate <0,S*.126,-.020> } #end
  object { CornerWear(.175, .315, N) translate -z*.012 } translate SlotAt12(N)-z*.0005
 }
#end
#declare LampColor = <1,.82,.58>; Gleam(<.2,1.5,-1.5>, <.8,.55,0>, 1.5, 42) NightFill(<2,.2,-1>, 2, 2)
WriteBox("scene105MainPanel", .03, .03, .97, .97)
