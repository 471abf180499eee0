/* bake
scene238
scene238_hose    on scene238  Hose=1
scene238_light1  on scene238  lamp tube *.5
*/
// Screen 238: the oscilloscope (200), on a bench where somebody kept a rubber hose.
#include "engineering.inc"
View(Placed(<.84,1.50,-1.62>, ScopeBenchAt), Placed(<.86,.98,-.30>, ScopeBenchAt), 54)
EngineeringRoom()
HotspotGrown("scene238to200", object { ScopeFace transform ScopeAt }, .02)
HotspotGrown("scene238Hose", object { HoseThing }, .02)
