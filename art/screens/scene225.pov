/* bake
folder scenes/scene225_assets
scene225
*/
// Screen 225: the lock of the fire cabinet. Eight lamps across, eight down, joined by lines; the game lights them.
#include "chemistry.inc"
View(Placed(GridMiddle-z*1.6, FireAt), Placed(GridMiddle, FireAt), 36)
ChemRoom()
FireLamps()
