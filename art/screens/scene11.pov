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
// Screen 11: the machine's platform from above. Seats of their shapes tell where each of the seven things belongs.
#include "scale.inc"
#include "scale_near.inc"
View(Placed(<0,2.45,-1.0>, MachineAt), Placed(<0,.5,.0>, MachineAt), 60)
ScaleHall()
object { DeckSteel transform MachineAt } object { BesideDeck transform MachineAt }
#declare LampColor = <1,.87,.67>; Gleam(Placed(<-2.6,2.25,.80>, MachineAt), Placed(<.80,.5,.05>, MachineAt), 2.9, 30)
#declare LampColor = <.55,.74,.95>; Shine(Placed(<2,1.4,-.8>, MachineAt), 1.0, 1.6) Dusk(<.08,.11,.16>)
#if (LampOn) #for (S,-1,1,2) // cold light from behind, so that one sees where the machine stands
 light_source { Placed(<S*2.3,1.5,1.5>, MachineAt), rgb <.30,.44,.64>*.8 fade_distance 1 fade_power 2 } #end #end
object { LightSeen(0, <2.0,1.3,1>, <1.0,.74,.45>) rotate x*90 translate <-.5,2.7,.8> transform MachineAt }
Neglect(.35, .6) LightPool(Placed(<.1,.5,.0>, MachineAt), 1.2, <1.2,1.08,.92>, <.85,.98,1.2>)
Hotspot("plate", box { <-.95,DeckTop-.01,-.62>, <.95,DeckTop,.62> transform MachineAt }) // beneath the hollows
#macro ThingSpot(Name, Thing) HotspotGrown(concat(Name,"_button"), object { Thing transform MachineAt }, .01) #end
ThingSpot("fan", LaidFan)
ThingSpot("lugwrench", LaidWrench)
ThingSpot("gear", LaidGear)
ThingSpot("rim", LaidRim)
#declare PipeArea = array[5] { <-.80,.55,-.16>, <-.74,.55,-.34>, <-.14,.55,-.60>, <.06,.55,-.56>, <-.08,.55,.02> };
#for (I,0,4) #declare PipeArea[I] = Placed(PipeArea[I], MachineAt); #end
HotspotShape("pipe_button", PipeArea)
