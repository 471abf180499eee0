/* bake
folder scenes/scene225_assets
scene225
*/
// Screen 225: the lock of the fire cabinet. Eight lamps across, eight down, joined by lines; the game lights them.
#declare HoodPower = 0; #declare LampPower = 0; #declare ShelfPower = 0; #declare PendantPower = 0;
#include "chemistry.inc"
View(Placed(GridMiddle-z*1.6, FireAt), Placed(GridMiddle, FireAt), 36)
ChemMood(Placed(GridMiddle+<-.08,.08,0>, FireAt), .36, .3)
ChemRoom()
#declare LampColor = <1,.76,.48>; Gleam(Placed(CabinetBulb+<-.2,-.2,-.2>, FireAt), Placed(GridMiddle, FireAt), 1.7, 36)
#declare LampColor = Cold; Shine(Placed(<1.4,1.2,-1>, FireAt), .8, .7)
FireLamps()
Hotspot("scene225Lever", box { <.80,1.00,-.11>, <.90,1.27,-.03> translate -z*FireD transform FireAt })
