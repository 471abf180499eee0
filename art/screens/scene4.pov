/* bake
scene4_lightsoff
scene4_lightsoff_wrench   on scene4_lightsoff  Wrench=1
scene4_spark              on scene4_lightsoff  lamp spark unlit
scene4_sparkanim__sheet   on scene4_lightsoff  lamp arcs bare  sprite 27 236x253 Time=0..1
scene4_lightson           Current=1 Lid=1
scene4_jumpercables       on scene4_lightson   Jumper=1
scene4_lightson_wrench    on scene4_lightson   Wrench=1
scene4_ice                on scene4_lightson   Lid=0
scene4_cabinet_open       on scene4_lightson   Lid=2
scene4_pipe               on scene4_cabinet_open  Pipe=1
scene4_grease             on scene4_cabinet_open  Grease=1
scene4_lights1            on scene4_lightson   lamp near   *.7
scene4_lights2            on scene4_lightson   lamp middle *.7
scene4_lights3            on scene4_lightson   lamp far    *.7
*/
// Screen 4: in the tunnel's mouth. Left the electrical box (5), right the cabinet (6), ahead the way on (7).
#include "tunnel_near.inc"
#include "clothes.inc"
View(<.22,1.5,-1.6>, <-.1,1.2,6>, 74)
#if (Bare) SparkShower(.45) #else Tunnel() TunnelMouth() #end
Neglect(.45, 1) AirGlow(LanternAt, .5, Flame*.3)
Called("near")   RoadLamp(0, 1.6)
Called("middle") RoadLamp(1, 3.6)
Called("far")    RoadLamp(2, 3.6)
Called("far")    RoadLamp(3, 4)
Hotspot("scene4_sparkanim__sheet", sphere { GapAt-y*.1, .5 })
HotspotArea("scene4Darkness", <-1.5,0,6>, <1.5,2.9,6.1>)
HotspotGrown("scene4to5", union { object { Fusebox } object { TornWire } object { ToolCrate } transform BoxAt }, .005)
HotspotGrown("scene4to6", object { Cabinet transform CabinetAt }, .01)
HotspotArea("scene4to7", <-1.1,0,9>, <1.1,2.6,9.1>)
