/* bake
folder scenes/scene11_assets
scene11
scene11_lugwrench  on scene11  Wrench=1
scene11_rim        on scene11  Rim=1
scene11_pipe1      on scene11  Pipe1=1
scene11_pipe2      on scene11  Pipe2=1
scene11_pipe3      on scene11  Pipe3=1
scene11_pipe4      on scene11  Pipe1=1 Pipe2=1
scene11_pipe5      on scene11  Pipe2=1 Pipe3=1
scene11_pipe6      on scene11  Pipe1=1 Pipe2=1 Pipe3=1
scene11_fan        on scene11  Blades=1
scene11_gear       on scene11  Cog=1
*/
// Screen 11: the machine's platform from above. Paint tells where each of the seven things belongs.
#include "scale.inc"
View(Placed(<0,2.35,-.80>, MachineAt), Placed(<0,.5,.02>, MachineAt), 56)
ScaleHall()
HallLamps()
#macro ThingSpot(Name, Thing) HotspotGrown(concat(Name,"_button"), object { Thing transform MachineAt }, .01) #end
ThingSpot("fan", LaidFan)
ThingSpot("lugwrench", LaidWrench)
ThingSpot("gear", LaidGear)
ThingSpot("rim", LaidRim)
#declare PipeArea = array[5] { <-.80,.55,-.16>, <-.74,.55,-.34>, <-.14,.55,-.60>, <.06,.55,-.56>, <-.08,.55,.02> };
#for (I,0,4) #declare PipeArea[I] = Placed(PipeArea[I], MachineAt); #end
HotspotShape("pipe_button", PipeArea)
