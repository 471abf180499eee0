/* bake
scene91_assets/scene91
*/
// Close-up 91: the grid of pipes, on which the game lays the loose ones.
#include "kit.inc"
#include "water_panels.inc"
#declare Cell = <.245766,.240563,.243>;          // in pictures' heights
#declare GridAt = <.11043*1.6, 1-.02511, 0>;     // its upper left corner
View(<.8,.5,-12>, <.8,.5,0>, 2*degrees(atan2(.8,12)))
object { GridPlate scale Cell translate GridAt }
object { Behind }
PanelLight()
WriteBox("grid", GridAt.x/1.6, 1-GridAt.y, GridAt.x/1.6+5*Cell.x/1.6, 1-GridAt.y+4*Cell.y)
