/* bake
scene9
scene9_lugwrench  on scene9  Wrench=1
scene9_rim        on scene9  Rim=1
scene9_pipe1      on scene9  Pipe1=1
scene9_pipe2      on scene9  Pipe2=1
scene9_pipe3      on scene9  Pipe3=1
scene9_pipe4      on scene9  Pipe1=1 Pipe2=1
scene9_pipe5      on scene9  Pipe2=1 Pipe3=1
scene9_pipe6      on scene9  Pipe1=1 Pipe2=1 Pipe3=1
scene9_fan        on scene9  Blades=1
scene9_gear       on scene9  Cog=1
scene9_light1     on scene9  lamp porch *.7
scene9_light2     on scene9  lamp dials *.7
scene9_light3     on scene9  lamp ceiling *.7
scene9_light4     on scene9  lamp corner *.7
*/
// Screen 9: the hall with the machine (10) and the cabin's door.
#include "scale.inc"
#include "scale_near.inc"
View(<.15,1.65,-2.75>, <.12,1.5,2>, 72)
ScaleHall()
object { BesideDeck transform MachineAt } union { WeighersPlace() transform MachineAt }
HallLamps()
#if (LampOn) light_source { Placed(BookLampAt, MachineAt), rgb <1,.56,.22>*1.9 fade_distance .7 fade_power 2 shadowless } #end
#if (LampOn) light_source { <.2,2.6,4.6>, rgb <.16,.38,.80>*1.25 fade_distance 1.5 fade_power 2 shadowless } #end
CabinLife() PitFrame()
Neglect(.8, 1) AirGlow(Placed(BookLampAt, MachineAt), .35, <1,.5,.18>*.35) LightPool(<.3,1.1,2.9>, 3.2, <1.08,1.02,.95>, <.66,.76,.92>)
HotspotGrown("scene9to10", object { Machine transform MachineAt }, -.005)
Hotspot("scene9CabinDoor", object { CabinDoor transform CabinAt })
HotspotGrown("scene9Axe", union { cylinder { 0, y*.34, .19 } cylinder { 0, <.30,.44,0>, .02 rotate y*28 translate <-.02,.37,0> }
 translate <2.55,0,-1.05> transform CabinAt }, .01)
HotspotGrown("scene9Book", object { WeighersStand transform MachineAt }, .01)
DialPlaces(MachineAt)
