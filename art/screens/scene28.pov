/* bake
scene28
scene28_electricflash    on scene28  lamp glow unlit
scene28_electricflash2   on scene28  lamp flash unlit
scene28_sparkanim__sheet on scene28  lamp arcs bare  sprite 22 144x242 Time=0..1
scene28_lugwrench        on scene28  LugWrench=1
scene28_pipe             on scene28  Pipe2=1
scene28_pipescrews       on scene28  Pipe2=1 Screws=1
scene28_light1           on scene28  lamp near  *.6
scene28_light2           on scene28  lamp far   *.6
scene28_light3           on scene28  lamp shelf *.6
scene28_light4           on scene28  lamp nook  *.6
*/
// Screen 28: the flooded room from its steps. Left the fuse box and the pipe (31), across the water the shelf (29).
#include "flooded_rooms.inc"
#declare StillWater = MurkyWater;
View(<-.75,1.6,4.3>, <-1.65,.55,8.2>, 74)
#if (Bare) Arcs(SparkAt, .42, Time) #else FloodedRooms() #end
Called("near")  PierLamp(1.9)
#declare LampColor = <.45,.9,1>;
Called("far")   Tube(<-.9,2.6,7.2>, 1.2, z, .35)
Dusk(<.04,.075,.08>)
Neglect(.5, 1) LightPool(<-1.7,.7,7.6>, 2.2, <1.15,1.08,1>, <.5,.62,.72>)
#declare LampColor = Warm;
// higher than elsewhere, or it would seem to stand on the shelf
#declare LampColor = <1,.70,.38>; Called("shelf") Pendant(<-.3,2.14,8.6>, <.08,.17,.14>, 0, 1.9) #declare LampColor = Warm;
Called("nook")  UprightTube() TubeGlow()
// The wrench glints: a spark of the lamp on one of its sockets.
#if (LugWrench) sphere { Placed(<.21,.25,-.025>, LugWrenchAt), .011 pigment { rgb 1 } finish { emission 7*LampOn } no_shadow } #end
SparkLight("glow", .35, .5)
SparkLight("flash", 1.2, 1)
Hotspot("scene28_sparkanim__sheet", box { SparkAt-<.25,.50,.01>, SparkAt+<.25,.30,.01> })
HotspotArea("scene28Water", <-3.2,Surface,4.9>, <.5,Surface+.01,9>)
HotspotArea("scene28Shelf", <-1.32,Surface+.05,9.05>, <.32,2.15,9.1>) // what stands out of the water
HotspotArea("scene28FuseBox", <-3.2,.9,6.85>, <-2.25,2.1,6.86>)
HotspotArea("scene28to29", <-1.32,Surface+.05,9.05>, <.32,1.80,9.1>)
HotspotGrown("scene28to31", union { object { WallPipe } object { PipeStraps } transform PierAt }, .02)
Hotspot("scene28Cables", box { <.56,-.1,-.36>, <1.02,1.2,-.2> transform PierAt })
HotspotArea("scene28Valve", <-.10,.75,7.8>, <.28,1.15,8.2>)
