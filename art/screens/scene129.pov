/* bake
scene129_toolboxclosed
scene129_toolboxopen          Toolbox=1 Dial=1
scene129_dialturned           on scene129_toolboxclosed  Dial=1
scene129_scissors             on scene129_toolboxopen  Scissors=1
scene129_toolboxanim_sheet    on scene129_toolboxclosed  sprite 13 200x200  Quarter=1 Dial=0..1
*/
// Screen 129: Anselm's toolbox. Its lock is a slot that takes a quarter.
#include "kit.inc"
#include "storage.inc"
View(<-4.16,1.66,5.53>, <-3.43,1.005,5.79>, 50)
Storage() StorageLights()
Hotspot("scene129_toolboxanim_sheet", object { CoinDial translate DialAt transform BoxAt })
Hotspot("scene129ToolBox", object { ToolBox transform BoxAt })
HotspotGrown("scene129Screw", object { CoinDial translate DialAt transform BoxAt }, .02)
HotspotGrown("scene129Scissors", object { ScissorsThing transform BoxAt }, .02)
