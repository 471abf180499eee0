/* bake
scene187
scene187_lighter  on scene187  Lighter=1
scene187_light1   on scene187  lamp heap *.35
*/
// Screen 187: the heap before the main doors, and what the people who sat there left (188).
#include "worn_seats.inc"
#include "auditorium_near.inc"
#include "auditorium_door.inc"
View(<-.70,1.55,2.85>, <-1.95,.78,7>, 70) Neglect(.65, 1)
LightPool(<-2,.6,6.2>, 1.7, <1.2,1.1,.95>, <.35,.45,.65>)
Auditorium() object { MachineSeen }
// The lamp on the wall models the heap from the right
#declare LampColor = <1,.66,.36>; Gleam(<-.35,2.45,6.45>, <-2.3,.7,6.2>, 2.9, 52)
// and what the stage has left reaches the seats that are near
#if (LampOn) light_source { <-.3,2.1,2.4>, rgb <1,.66,.48>*.8 spotlight point_at <.35,.75,4.2> radius 20 falloff 42 fade_distance .9 fade_power 2 shadowless } #end
// Some seams gave way
#macro TornAt(Place, Turn, X, Y, Long, Tilt) union { Tear(X, Y, Long, Tilt) translate -y*.45 rotate Turn translate Place } #end
TornAt(<-1.72,.45,6.35>, <0,-38,0>, .10, .83, .16, 14) TornAt(<-3.15,.45,6.25>, <0,-15,0>, -.06, .70, .12, -9)
TornAt(<-2.02,1.12,6.85>, <6,10,-16>, -.08, .80, .14, 4)
object { Debris(<-3.9,0,5.2>, <-1.7,0,6.0>, 40, .07, 1) }
HotspotShape("scene187Blockade", array[6] { <-4.85,2.27,6.2>, <-1.31,2.10,6.2>, <-1.29,1.43,6.2>, <-.86,1.32,6.2>, <-.80,.06,6.2>, <-5.32,-.55,6.2> }) // up to the poster
HotspotGrown("scene187to188", object { Trash }, .015)
