/* bake
scene222
scene222_lighterfluid  on scene222  Fluid=1
*/
// Screen 222: the desk, and above it a drawing of one curve: the clue to the oscilloscope.
#include "servers.inc"
View(<-1.70,1.42,.58>, <-2.04,1.29,2.3>, 47)
Neglect(.35, .4) AirGlow(<-1.528,ShelfOnDesk+.42,2.0>, .2, Warm*.35)
RoomItself() WorkDesk()
DeskLight(1.5)
object { PinnedAtDesk }
#declare LampColor = <1,.74,.44>; Gleam(<-1.35,1.8,1.5>, <-2.05,1.2,2.25>, 1.35, 40)
ColdLight(<-3,1.7,1.5>, .5)
Hotspot("scene222Blueprint", object { Plan translate PlanAt })
Hotspot("scene222Photo", union {
 object { BurntPhoto rotate y*-9 translate <-2.32,ShelfOnDesk+.002,2.05> }
 object { Ashtray scale <.85,.8,.6> translate <-2.02,ShelfOnDesk,2.095> }
})
Hotspot("scene222Books", object { Books })
HotspotGrown("scene222LighterFluid", object { FluidThing }, .012)
