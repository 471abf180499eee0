/* bake
scene222
scene222_lighterfluid  on scene222  Fluid=1
*/
// Screen 222: the desk, and above it a drawing of one curve: the clue to the oscilloscope.
#include "servers.inc"
View(<-2.04,1.40,.55>, <-2.04,1.255,2.3>, 46)
RoomItself() WorkDesk()
DeskLight(1.5)
#declare LampColor = <1,.72,.42>; Shine(<-1.6,1.85,1.3>, .9, .8)
ColdLight(<-.9,2.2,.9>, .35)
Hotspot("scene222Blueprint", object { Plan translate PlanAt })
Hotspot("scene222Photo", union { object { BurntPhoto rotate y*-9 translate <-2.32,ShelfOnDesk+.002,2.05> } object { Ashtray scale <.85,.8,.6> translate <-2.02,ShelfOnDesk,2.095> } })
Hotspot("scene222Books", object { Books })
HotspotGrown("scene222LighterFluid", object { FluidThing }, .012)
