/* bake
scene188
scene188_lighter  on scene188  Lighter=1
*/
// Screen 188: sweet wrappers, bottles, a newspaper, and a lighter.
#include "auditorium_near.inc"
View(TrashAt+<.05,.86,-.78>, TrashAt+<.02,0,.02>, 56)
Auditorium()
#declare LampColor = <.70,.82,1>; Gleam(TrashAt+<.5,1.3,.1>, TrashAt+<-.2,0,-.1>, .9, 32) // from the projection room's door
HotspotGrown("scene188Trash", object { Trash }, 0)
HotspotGrown("scene188Lighter", object { LighterThing }, .03)
