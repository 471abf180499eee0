/* bake
scene31
scene31_pipe           on scene31  Pipe2=1
scene31_pipescrews     on scene31_pipe  Screws=1
scene31_electricflash  on scene31  lamp flash unlit
*/
// Screen 31: the pipe below the sparking wires.
#include "flooded_rooms.inc"
#include "wear.inc"
View(<-2.50,.92,5.6>, <-2.68,.44,7.1>, 64)
FloodedRooms()
union { // From so near: the paint's grain, the ends of the line that the elbow once joined, the plates that its straps are bolted to
 box { <0,.02,-.001>, <1.28,1.015,0> OldWall(<.10,.175,.15>) } object { EdgeWear(1.28, 1.0, 0) translate <.64,.52,-.001> }
 object { Streak(.5, .8, RustStain*2.5) translate <.72,1.0,-.001> } object { WallCrack(.6, .8, 1) translate <1.05,.6,-.001> } object { Blots(1.5, .5, 0) translate <.64,.06,-.002> }
 union { object { PipeRun(array[3] {<.86,.384,-.09>, <1.12,.384,-.09>, <1.12,-.3,-.09>}, .062) } object { Flange(.062) translate <.87,.384,-.09> } object { Flange(.062) rotate z*90 translate <1.12,.1,-.09> } texture { FineRust } }
 #for (S,-1,1,2) object { Block(-<.035,.035,.014>, <.035,.035,0>, .004) translate <.36+S*.118,.70,0> texture { CastIron } } object { Block(-<.035,.035,.014>, <.035,.035,0>, .004) translate <.675,.385+S*.118,0> texture { CastIron } } #end
 transform PierAt }
union { box { <5.5,.02,-.001>, <7.1,1.015,0> OldWall(<.10,.175,.15>) } object { Streak(.7, .9, DampStain) translate <6.7,1.02,-.001> } rotate -y*90 translate -x*3.25 }
#declare LampColor = <.62,1,.86>; Tube(<-1.6,2.6,5.6>, 1.2, z, .5)
#declare LampColor = Warm; Shine(<-2.75,1.25,6.1>, .7, .9)
SparkLight("flash", .8, .7)
HotspotGrown("scene31Pipe", union { object { WallPipe } object { PipeStraps } transform PierAt }, .01)
