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
#include "water_panels_near.inc"
View(<2.70,1.40,4.66>, <1.05,1.42,4.66>, 69)
Neglect(.6, .7) LightPool(<1.05,1.5,4.6>, .85, <1.1,1.05,1>, <.33,.4,.58>) AirGlow(<1.3,.6,3.8>, .6, <.16,.04,.005>)
BoilerRoom()
union { object { BrickFace(2.5, 1.7) translate <4.81,1.42,0> }
 union { object { ValveFinery } object { DryingLine } object { PipeUnion rotate -z*90 translate <3.3,.615,-.29> } scale ValveScale translate ValveMiddle } object { GridFinery scale GridScale translate GridCorner }
 object { ClipBoard(1) scale .54 rotate z*3 translate <3.55,1.35,-.016> }
 // the main
 union {
  cylinder { x*3, x*6.2, .055 }
  #for (I,0,2) object { Flange(.055) translate x*(3.95+I*.75) } #end
  texture { FixedPipe scale .2 } translate <0,.86,-.11>
 }
 union {
  object { Block(<0,-.018,-.11>, <.34,0,0>, .004) Varnished(<.2,.1,.045>) }
  object { AnyTin(3) scale .55 translate <.06,0,-.06> }
  object { AnyBottle(4) scale .6 translate <.18,0,-.06> }
  object { AnyTin(0) scale .7 translate <.28,0,-.06> } translate <4.44,1.03,0>
 }
 object { HungCoil(.11, Plastic(<.05,.09,.06>)) translate <4.65,2.02,-.012> } transform OnWall }
#if (LampOn) light_source { <1.45,.6,3.8>, rgb <1,.28,.06>*1.2 shadowless fade_distance .7 fade_power 2 } #end // embers, round the corner
#for (I,1,3) Hotspot(concat("valve",str(I,0,0)), object { HourRing scale ValveScale translate ValveMiddle+x*(I-2)*2.1*ValveScale transform { OnWall } }) #end
Hotspot("grid", object { box { <0,-4,0>, <5,0,.01> } scale GridScale translate GridCorner transform { OnWall } })
Hotspot("scene80to92", object { box { <-3.3,-1.8,-.1>, <3.3,1.8,.1> } scale ValveScale translate ValveMiddle transform { OnWall } })
Hotspot("scene80to91", object { box { <-.6,-4.45,-.1>, <5.6,.45,.1> } scale GridScale translate GridCorner transform { OnWall } })
