/* bake
scene80
scene80_dials_solved  on scene80  Valves=1
scene80_pipes_solved  on scene80  Grid=1
scene80_light1        on scene80  lamp embers  *.5
scene80_light2        on scene80  lamp bulb    *.5
scene80_light3        on scene80  lamp passage *.5
*/
// Screen 80: the valves (92) and the grid of pipes (91) on the side of the brickwork. The game lays on them what can be moved.
#include "boiler_room.inc"
View(<2.70,1.40,4.66>, <1.05,1.42,4.66>, 69)
BoilerRoom()
#for (I,1,3) Hotspot(concat("valve",str(I,0,0)), object { HourRing scale ValveScale translate ValveMiddle+x*(I-2)*2.1*ValveScale transform { OnWall } }) #end
Hotspot("grid", object { box { <0,-4,0>, <5,0,.01> } scale GridScale translate GridCorner transform { OnWall } })
Hotspot("scene80to92", object { box { <-3.3,-1.8,-.1>, <3.3,1.8,.1> } scale ValveScale translate ValveMiddle transform { OnWall } })
Hotspot("scene80to91", object { box { <-.6,-4.45,-.1>, <5.6,.45,.1> } scale GridScale translate GridCorner transform { OnWall } })
