/* bake
scene236
scene236_hose         on scene236  Hose=1
scene236_redbox_open  on scene236  RedBox=1
scene236_slides       on scene236_redbox_open  Slides=1
scene236_light1       on scene236  lamp tube *.5
*/
// Screen 236: the shelf with the red box (237), and the bench with the oscilloscope (238).
#include "engineering.inc"
View(<.72,1.62,2.28>, <1.98,1.12,4.12>, 66)
EngineeringRoom()
ScopeScreen()
Hotspot("scene236Shelf", object { ShelfThing })
HotspotGrown("scene236to237", object { BoxShell transform BoxAt }, .03)
Hotspot("scene236to238", union { object { SlateBench(2.15, .80) transform ScopeBenchAt } object { ScopeFace transform ScopeAt } })
