/* bake
scene78
scene78_extensioncable  on scene78  Lit=1
*/
// Screen 78: four clocks without current, and the picture that each guard pinned below his own.
#include "security_room.inc"
View(<-1.09,1.58,.55>, <-1.09,1.58,2.4>, 61)
SecurityRoom() SecurityLamps()
#for (C,1,4) Hotspot(concat("scene78Clock",str(C,0,0)), object { ClockCase translate ClockAt(C) }) #end
HotspotArea("scene78Socket", SocketAt-<.16,.22,.05>, SocketAt+<.16,.16,-.04>)
HotspotArea("scene78Plug", PlugAt-<.10,.26,.02>, PlugAt+<.20,.10,-.01>)
ClockPlaces()
