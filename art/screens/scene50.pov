/* bake
scene50_assets/scene50
*/
// Close-up 50: straight down on the search table, where the game lays the pieces of the jigsaw.
#include "kit.inc"
#include "jigsaw.inc"
View(<0,0,-8>, 0, 2*degrees(atan2(.5,8)))
PaintedTop() NearTop()
HotspotFlat("scene50_cells", CellAt(25)-<CellW,CellH,0>/2, CellAt(6)+<CellW,CellH,0>/2) // where all pieces belong
object { LeftDrawing() no_radiosity }
Neglect(.45, .25)
#declare LampColor = <1,.78,.50>; Gleam(<-.62,.50,-.62>, <.06,-.03,0>, 1.55, 36)
#declare LampColor = <.3,.7,.8>; Shine(<1,-.3,-.5>, .3, 1)
