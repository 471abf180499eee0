/* bake
scene271             Reported=1
scene271_*           on scene271  Reported=2
scene271_projslide   on scene271  BedSlide=1
*/
// Screen 271: the surgeon's report, with a slide under it.
#include "ward.inc"
View(Placed(<0,.012,-.49>, ClipAt), Placed(<0,.012,0>, ClipAt), 60)
Ward(8)
#declare LampColor = WardAmber; Shine(Placed(<.30,.28,-.22>, ClipAt), .9, .3) // his lamp, along the folds
HotspotGrown("scene271Paper", object { ClipThing }, 0)
HotspotGrown("scene271ProjSlide", object { BedSlideThing }, .015)
