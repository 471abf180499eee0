/* bake
scene31
scene31_pipe           on scene31  Pipe2=1
scene31_pipescrews     on scene31_pipe  Screws=1
scene31_electricflash  on scene31  lamp flash unlit
*/
// Screen 31: the pipe below the sparking wires.
#include "flooded_rooms.inc"
View(<-2.55,1.02,5.75>, <-2.68,.58,7.1>, 62)
FloodedRooms()
#declare LampColor = <.62,1,.86>; Tube(<-1.6,2.6,5.6>, 1.2, z, .5)
#declare LampColor = Warm; Shine(<-2.1,1.3,5.8>, .35, 1)
SparkLight("flash", .8, .7)
HotspotGrown("scene31Pipe", union { object { WallPipe } object { PipeStraps } transform PierAt }, .01)
