/* bake
scene379            hole Lit=1
scene379_console_*  on scene379  Words=1
scene379_remote     on scene379  Remote=1
scene379_light1     on scene379  lamp console *.6
scene379_light2     on scene379  lamp screens *.7
*/
// Screen 379: the console hall, as one enters. Ahead the console and the window (380), on the right the monitors (383).
#include "kit.inc"
#include "handwriting.inc"
#include "soft_blanket_near.inc"
View(<-.25,1.5,.15>, <.18,1.22,6>, 72)
AirGlow(PostLampAt+y*.33, .5, Warm*.12)
PostHall() PostLamps()
#include "camera_remote.inc"
#if (Remote) HungRemote() #end
#include "living_glass.inc"
HotspotArea("scene379to380", <-2.1,.3,5.5>, <2.5,2.55,5.51>)
Hotspot("scene379to383", object { PostScreens })
Hotspot("anomaly", object { ArtifactBox(PostThing, PostThingR) })
HotspotGrown("scene379Charts", object { PostCharts }, .005)
