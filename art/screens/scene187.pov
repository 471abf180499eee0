/* bake
scene187
scene187_lighter  on scene187  Lighter=1
scene187_light1   on scene187  lamp heap *.35
*/
// Screen 187: the heap before the main doors, and what the people who sat there left (188).
#include "auditorium_near.inc"
#include "auditorium_door.inc"
View(<-.70,1.55,2.85>, <-1.95,.78,7>, 70) Neglect(.65, 1)
LightPool(<-2,.6,6.2>, 1.7, <1.2,1.1,.95>, <.35,.45,.65>)
Auditorium() object { MachineSeen }
// The lamp by the projection room's door finds the tops of the seats, and what they rest on
#declare LampColor = <.70,.82,1>; Gleam(<.4,3.5,4.3>, <-2.55,.8,6.6>, 1.35, 33)
// and what the stage has left reaches the seats that are near
#if (LampOn) light_source { <-.3,2.1,2.4>, rgb <1,.66,.48>*1.3 spotlight point_at <.35,.75,4.2> radius 20 falloff 42 fade_distance .9 fade_power 2 shadowless } #end
object { Debris(<-3.9,0,5.2>, <-1.7,0,6.0>, 40, .07, 1) }
HotspotGrown("scene187Blockade", object { PileOfSeats }, 0)
HotspotGrown("scene187to188", object { Trash }, .015)
