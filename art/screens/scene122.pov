/* bake
scene122
scene122_key  on scene122  Key=1
*/
// Screen 122: in the dumbwaiter, a supper that came back, and a key.
#declare Cabin = 1;
#include "kitchen.inc"
View(HatchAt+<.10,.56,-.22>, TrayAt+<.02,.05,.02>, 62)
TheKitchen()
Hotspot("scene122Tray", object { TrayThing })
HotspotGrown("scene122Key", object { KeyThing }, .03)
