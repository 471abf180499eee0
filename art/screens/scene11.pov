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
// Each seat keeps the print of its thing, in oil and rust. The plate's edge darkens the felt, more where it stands before the lamp
#declare SeatAt = function(x,z) { DeckPlan(x/1.9+.5,z/1.24+.5,0).green }
#declare SeatLight = function(x,z) { .13*(SeatAt(x+.014,z)+SeatAt(x,z-.014)+SeatAt(x+.010,z-.010))+.22*(SeatAt(x-.012,z+.006)+SeatAt(x-.024,z+.012))+.17*SeatAt(x-.036,z+.018) }
#declare SeatPrint = function(x,z) { DeckPlan(x/1.9+.5,z/1.24+.5,0).blue*(1.9*f_noise3d(x*11,7,z*11)+1.5*DeckGrit(x+2,z)-1.05) }
#declare SeatFelt = texture {
 pigment { function { min(.999,max(0,.45*f_noise3d(x*8,3,z*8)+.55*DeckGrit(x+5,z))) } color_map { [.30 rgb <.010,.032,.029>] [.50 rgb <.019,.054,.047>] [.72 rgb <.056,.088,.074>] } }
 normal { granite .12 scale .012 } finish { diffuse .9 specular .05 roughness .1 } }
 texture { pigment { function { min(.999,max(0,SeatPrint(x,z))) } color_map { [.15 rgb 1 filter 1] [.45 rgb <.85,.50,.36> filter 1] [.85 rgb <.42,.20,.14> filter 1] } } finish { diffuse 0 } }
 texture { pigment { function { min(.999,max(0,SeatLight(x,z))) } color_map { [.15 rgb .05 filter 1] [.70 rgb .27 filter 1] [.99 rgb 1 filter 1] } } finish { diffuse 0 } }
union { DeckPlate(SeatFelt) object { DeckFittings } no_reflection translate y*DeckTop transform MachineAt } object { BesideDeck transform MachineAt }
#declare LampColor = <1,.78,.48>; Gleam(Placed(<-2.8,1.95,.80>, MachineAt), Placed(<.80,.5,.05>, MachineAt), 3.5, 30)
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
