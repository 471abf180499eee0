/* bake
scene302
scene302_geigercounter     on scene302  Counter=3
scene302_echoanim__sheet   on scene302  lamp echo *1.5 bare  sprite 20 240x262  Echo=0..1
*/
// Screen 302: containers beside the grating, and its torn end (303), where a soldier once beat on a counter that would not be silent.
#include "walkway.inc"
#include "echo.inc"
#declare EchoColor = EchoColor*1.8; // the pool is bright
#ifndef (Echo) #declare Echo = 0; #end
View(<-.10,1.58,6.5>, <-.15,.86,11>, 64)
#if (Bare) EchoLight(<-1.2,2.4,8.6>) SoldierEcho(Echo) #else Walkway() #end
TorchLight(<.1,.7,10.4>, 1.7)
ShaftAir() Neglect(.5, 1)
HotspotArea("scene302_echoanim__sheet", <-.62,.0,10.6>, <1.20,1.99,10.6>)
HotspotArea("scene302to303", <-.85,-.2,10.2>, <1.2,1.45,10.2>)
Hotspot("scene302Container", union { Casks() })
