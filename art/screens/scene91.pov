/* bake
scene91_assets/scene91
*/
// Close-up 91: the grid of pipes, on which the game lays the loose ones.
#include "boiler_room.inc"
#include "water_panels_near.inc"
#declare Cell = <.245766,.240563,.243>;          // in pictures' heights
#declare GridAt = <.11043*1.6, 1-.02511, 0>;     // its upper left corner
View(<.8,.5,-12>, <.8,.5,0>, 2*degrees(atan2(.8,12)))
Neglect(.6, .5) LightPool(<.75,.55,0>, .8, <1.15,1.1,1>, <.6,.6,.7>)
union { object { GridPlate } object { GridFinery } scale Cell translate GridAt }
object { BrickFace(1.1, .7) scale 1.6 translate <.8,.5,.07> }
BoilerGleam(<.8,.5,0>, 1.2)
WriteBox("grid", GridAt.x/1.6, 1-GridAt.y, GridAt.x/1.6+5*Cell.x/1.6, 1-GridAt.y+4*Cell.y)
