/* bake
scene10
scene10_lugwrench  on scene10  Wrench=1
scene10_rim        on scene10  Rim=1
scene10_pipe1      on scene10  Pipe1=1
scene10_pipe2      on scene10  Pipe2=1
scene10_pipe3      on scene10  Pipe3=1
scene10_pipe4      on scene10  Pipe1=1 Pipe2=1
scene10_pipe5      on scene10  Pipe2=1 Pipe3=1
scene10_pipe6      on scene10  Pipe1=1 Pipe2=1 Pipe3=1
scene10_fan        on scene10  Blades=1
scene10_gear       on scene10  Cog=1
*/
// Screen 10: before the machine: its platform (11) and its dials (12).
#include "scale.inc"
View(Placed(<.12,2.05,-2.5>, MachineAt), Placed(<0,1.10,.3>, MachineAt), 66)
ScaleHall()
HallLamps()
Hotspot("scene10to11", box { <-.98,.1,-.65>, <.98,DeckTop+.1,.62> transform MachineAt })
Hotspot("scene10to12", box { <-.79,1.25,.70>, <.79,2.17,1> transform MachineAt })
DialPlaces(MachineAt)
