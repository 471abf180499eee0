/* bake
scene238
scene238_hose    on scene238  Hose=1
scene238_slider  on scene238  Caps=1
scene238_light1  on scene238  lamp tube *.5
*/
// Screen 238: the oscilloscope (200), on which the game draws wave and sliders, on a bench where somebody kept a rubber hose.
#ifndef (Caps) #declare Caps = 0; #end
#include "engineering.inc"
View(Placed(<.84,1.50,-1.62>, ScopeBenchAt), Placed(<.86,.98,-.30>, ScopeBenchAt), 54)
EngineeringRoom()
HotspotGrown("scene238to200", object { ScopeFace transform ScopeAt }, .02)
ScopeScreen()
#for (N,1,4) Hotspot(concat("track",str(N,0,0)), box { <TrackLeft,TrackY(N)-.017,-.022>, <TrackLeft+5*TrackStep,TrackY(N)+.017,-.021> transform ScopeAt }) #end
HotspotGrown("scene238Hose", object { HoseThing }, .02)
Hotspot("scene238Drawing", object { ChildsDrawing })
