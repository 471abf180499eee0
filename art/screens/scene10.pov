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
#include "weighers_hut_near.inc"
#declare HewnGrain = 200;
#include "hall_rock.inc"
View(Placed(<.12,2.05,-2.5>, MachineAt), Placed(<0,1.10,.3>, MachineAt), 66)
union { object { Machine } OnPlatform() transform MachineAt }
HewnHall()
#declare Dice = seed(21); // for stones that lie well
union { object { Rubble(<.2,.05,-1.3>, <3.6,.05,-.35>, 90, .09) } object { Rubble(<.2,.05,-.85>, <3.6,.05,-.25>, 30, .20) } texture { HewnGranite }
 rotate -y*58 translate <-4.06,-.05,.95> transform MachineAt }
RockFall() object { HutFront transform CabinAt }
object { DeckSteel transform MachineAt } object { PanelTrim transform MachineAt } object { BesideDeck transform MachineAt } union { WeighersPlace() object { LooseCoal } transform MachineAt }
// The hall's lamps, but so that the machine stands alone in the light
#if (LampOn)
 light_source { Placed(<-.35,3.05,-.75>, MachineAt), rgb Warm*2.3 spotlight point_at Placed(<0,1.0,.35>, MachineAt) radius 10 falloff 37 Wide(x*.35, z*.1, 4, 1) fade_distance 2.4 fade_power 2 }
 light_source { Placed(BookLampAt, MachineAt), rgb <1,.56,.22>*1.6 Wide(x*.1, y*.1, 3, 3) fade_distance .7 fade_power 2 }
 light_source { Placed(<.3,2.95,2.4>, MachineAt), rgb <.30,.52,.92>*1.5 spotlight point_at Placed(<-2.4,1.1,2.2>, MachineAt) radius 25 falloff 60 fade_distance 1.6 fade_power 2 } // grazes the rock
 light_source { Placed(<1.4,2.7,5.2>, MachineAt), rgb <.17,.30,.48>*1.7 fade_distance 1.3 fade_power 2 shadowless } // in the gallery
 light_source { Placed(<-1.9,1.9,-.1>, MachineAt), rgb <1,.78,.55>*1.0 fade_distance .7 fade_power 2 shadowless } // on the weights
 light_source { Placed(<1.6,2.6,-2.2>, MachineAt), rgb <.25,.42,.70>*.35 fade_distance 2.5 fade_power 2 shadowless }
#end
object { LightSeen(<-1.1,3.2,-1.6>, <1.9,.6,1>, <4.2,3.3,2.05>) transform MachineAt }
CoalLamp(1.9)
Neglect(.5, 1) AirGlow(<-3.9,2.06,3.72>, .3, <1,.62,.28>*.3) AirGlow(Placed(BookLampAt, MachineAt), .35, <1,.5,.18>*.35) LightPool(Placed(<0,.6,0>, MachineAt), 1.35, <1.14,1.06,.96>, <.52,.60,.76>)
Hotspot("scene10Gallery", object { RockFallPlace })
Hotspot("scene10Lantern", sphere { BookLampAt, .14 transform MachineAt })
Hotspot("scene10to11", box { <-.98,.1,-.65>, <.98,DeckTop+.1,.62> transform MachineAt })
Hotspot("scene10to12", box { <-.79,1.25,.70>, <.79,2.17,1> transform MachineAt })
DialPlaces(MachineAt)
HotspotGrown("scene10Book", box { <-.36,.92,-.25>, <.36,1.12,.25> rotate y*24 translate <1.98,0,1.25> transform MachineAt }, .01)
