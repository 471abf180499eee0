/* bake
scene393
scene393_text_*       on scene393  Words=1
scene393_nohatch      on scene393  Lid=0
scene393_time         on scene393  Clock=1
scene393_spark        on scene393  lamp spark unlit  Flash=1
scene393_echo1_sheet  on scene393  lamp echo bare  sprite 24 250x300  Who=1 Echo=0..1
scene393_echo2_sheet  on scene393  lamp echo bare  sprite 24 264x360  Who=2 Echo=0..1
*/
// Screen 393: before the bomb (392). Two people once knelt and stood here.
#declare Calm = 2;
#include "core_near.inc"
#include "echo.inc"
View(<-.10,1.62,2.72>, <.0,1.555,6.5>, 64)
#ifndef (Who) #declare Who = 1; #end
#if (Bare)
 EchoLight(<.2,2.6,4.2>)
 #if (Who=1) CoreYusra(Echo) #else CoreAnselm(Echo) #end
 EchoHides(box { <-.62,.06,CoreFront>, <.62,.86,CoreFront+.9> })
#else
 CoreNear()
#end
HotspotArea("scene393_echo1_sheet", <-1.75,0,CoreFront-.3>, <-.45,1.45,CoreFront-.3>)
HotspotArea("scene393_echo2_sheet", <.30,0,CoreFront-.12>, <1.66,1.85,CoreFront-.12>)
Hotspot("scene393to392", object { CoreBomb })
ShowWires()
HotspotGrown("scene393Lantern", object { CoreLamp }, .02)
