/* bake
scene379
scene379_light1  on scene379  lamp console *.6
scene379_light2  on scene379  lamp screens *.7
*/
// Screen 379: the console hall, as one enters. Ahead the console and the window (380), on the right the monitors (383).
#include "console_post.inc"
View(<-.25,1.5,.15>, <.18,1.22,6>, 72)
AirGlow(PostLampAt+y*.33, .5, Warm*.12)
PostHall() PostLamps()
// Too far away to read: on the console's buttons stand lines instead of words
#macro ButtonLine(Y, Half, Back, Ink)
 box { <-.302,Y-.035,-.0135>, <.302,Y+.035,-.013> pigment { rgb Back } }
 box { <-Half,Y-.006,-.0145>, <Half,Y+.006,-.014> pigment { rgb Ink } }
#end
union {
 #for (I,0,3) ButtonLine(.311-.108*I, .17+.03*mod(I*3,4), <.0035,.040,.056>, <.25,.62,.72>) #end
 ButtonLine(-.141, .23, <.085,.014,.015>, <.90,.45,.38>)
 finish { diffuse 0 emission LampOn } no_shadow translate ConsoleMiddle transform PostConsoleAt
}
HotspotArea("scene379to380", <-2.1,.3,5.5>, <2.5,2.55,5.51>)
Hotspot("scene379to383", object { PostScreens })
Hotspot("anomaly", object { ArtifactBox(PostThing, PostThingR) })
HotspotGrown("scene379Charts", object { PostCharts }, .005)
