/* bake
scene188
scene188_lighter  on scene188  Lighter=1
*/
// Screen 188: sweet wrappers, bottles, a newspaper, and a lighter.
#include "auditorium.inc"
View(TrashAt+<.05,.86,-.78>, TrashAt+<.02,0,.02>, 56)
Auditorium()
HotspotGrown("scene188Trash", object { Trash }, 0)
HotspotGrown("scene188Lighter", object { LighterThing }, .03)
