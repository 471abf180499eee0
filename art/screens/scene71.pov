/* bake
scene71_closed
scene71_open           BoxOpen=1
scene71_faucethandle   on scene71_open  InBox=1
*/
// Screen 71: before the colour box. Its discs and dials lie as the player left them.
#include "kitchenette.inc"
View(BoxPoint(<.84,.74,-3.05>), BoxPoint(<.84,.46,0>), 45)
Kitchenette()
Hotspot("scene71Container", object { ColourCase transform BoxAt })
Hotspot("scene71to89", object { LidPlate transform BoxAt })
HotspotGrown("scene71FaucetHandle", object { BoxHandleThing }, .015)
LidPlaces("scene71", BoxAt)
