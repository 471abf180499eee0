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
#include "scale_near.inc"
View(Placed(<.12,2.05,-2.5>, MachineAt), Placed(<0,1.10,.3>, MachineAt), 66)
ScaleHall()
object { DeckSteel transform MachineAt } object { PanelTrim transform MachineAt } object { BesideDeck transform MachineAt } union { WeighersPlace() object { LooseCoal } transform MachineAt }
HallLamps() RockFall()
#if (LampOn) light_source { Placed(BookLampAt, MachineAt), rgb <1,.56,.22>*1.9 fade_distance .7 fade_power 2 Wide(x*.1, y*.1, 3, 3) } #end
#if (LampOn) light_source { Placed(<-2.2,2.2,.2>, MachineAt), rgb <.22,.46,.85>*.28 fade_distance 1.3 fade_power 2 shadowless } #end
#if (LampOn) light_source { <-.5,1.5,10.6>, rgb <.17,.30,.48>*.8 fade_distance 2.2 fade_power 2 shadowless } #end // from within the gallery
Neglect(.5, 1) AirGlow(<-3.9,2.06,3.72>, .3, <1,.62,.28>*.3) AirGlow(Placed(BookLampAt, MachineAt), .35, <1,.5,.18>*.35) LightPool(Placed(<0,.6,0>, MachineAt), 1.35, <1.14,1.06,.96>, <.43,.54,.74>)
Hotspot("scene10Gallery", object { RockFallPlace })
Hotspot("scene10to11", box { <-.98,.1,-.65>, <.98,DeckTop+.1,.62> transform MachineAt })
Hotspot("scene10to12", box { <-.79,1.25,.70>, <.79,2.17,1> transform MachineAt })
DialPlaces(MachineAt)
HotspotGrown("scene10Book", box { <-.36,.92,-.25>, <.36,1.12,.25> rotate y*24 translate <1.98,0,1.25> transform MachineAt }, .01)
