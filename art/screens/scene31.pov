/* bake
scene31
scene31_pipe           on scene31  Pipe2=1
scene31_pipescrews     on scene31_pipe  Screws=1
scene31_electricflash  on scene31  lamp flash unlit
*/
// Screen 31: the pipe below the sparking wires.
#include "flooded_rooms.inc"
View(<-2.56,.86,5.55>, <-2.62,.44,7.1>, 66)
FloodedRooms()
union { // From so near: what ran down the tiles
 object { Streak(.5, .9, RustStain*2.5) translate <.72,1.15,-.003> } object { Streak(.09, .27, RustStain*3) translate <.648,.27,-.004> } // from below the hook
 object { WallCrack(.6, .8, 1) translate <1.0,.6,-.001> } object { Blots(1.3, .5, 0) translate <.64,.2,-.002> }
 transform PierAt }
object { Ripples(1.6, 1.1) rotate -y*90 translate <-3.25,0,5.5> }
union { // rings round the chair that sinks there
 #for (I,0,3) torus { .31+.085*I, .011-.002*I scale <1,.45,.62> translate <-1.42,Surface,8.06> } #end
 texture { StillWater } no_shadow
}
PierLamp(1.0) ShelfLamp(1)
Gleam(<-2.6,1.3,6.1>, <-2.8,.45,7>, .9, 24)
#declare LampColor = <.4,.9,1>; Shine(<-3.0,.5,5.9>, .25, .9)
UprightTube() Dusk(<.025,.05,.055>)
Neglect(.5, .4) Focus(.5, 2.3)
LightPool(<-2.72,.5,7>, .6, <1.3,1.15,.98>, <.6,.72,.82>)
SparkLight("flash", .8, .7)
HotspotGrown("scene31Cable", union { cylinder { <.505,.872,-.222>, <.47,1.12,-.18>, .02 } box { <.05,.82,-.01>, <.22,.99,0> } transform PierAt }, .01) // and the sign that warns of it
HotspotGrown("scene31Tag", box { <.98,.18,-.175>, <1.09,.34,-.165> transform PierAt }, .01)
HotspotGrown("scene31Pipe", union { object { WallPipe } object { PipeStraps } transform PierAt }, .01)
