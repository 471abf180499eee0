/* bake
scene150
scene150_open     on scene150  HatchOpen=1
scene150_battery  on scene150  HatchOpen=1 CarBattery=1
scene150_bulkhead_open  on scene150  BulkheadUp=1
scene150_light1   on scene150  lamp shuttle
*/
// Screen 150: the shuttle's tail with its screwed hatch (151), and what it carried.
#declare Faint = 0; // the shuttle hides most of the sign: what is left of it would be read wrongly
#include "shuttle_near.inc"
View(Placed(<-2.5,1.55,-3.2>,ShuttleAt), Placed(<-.45,1.62,0>,ShuttleAt), 70) Neglect(.75, 1)
LightPool(Placed(<-.7,1.3,0>,ShuttleAt), 2, <1.1,1,.9>, <.55,.62,.72>)
Cavern() object { ShuttleFinery }
CavernLamps()
Strewn(CavernRock, <4.5,0,78.6>, <8.6,.2,84.2>, 220, .34, 0) Strewn(CavernRock, <7.8,0,79>, <12.5,.6,90>, 160, .42, 3) // what the road was made of
Strewn(CavernRock, <4.3,0,80.6>, <7.6,.2,92>, 9500, .10, 3) // as one sees it from near
ShuttleLamp() TailLights() AirGlow(Placed(<-1,2.85,-.5>,ShuttleAt), .4, Warm*.25)
Hotspot("scene150Shuttle", union { box { <-1.35,.35,0>, <1.35,1.35,8> } box { <-1.3,1.3,6.2>, <1.3,3.1,8.6> } transform ShuttleAt }) // with its cab
Hotspot("scene150Boxes", box { <-1.25,1.35,.2>, <1.25,2.7,.8> transform ShuttleAt })
HotspotGrown("scene150to151", object { ShuttleHatch transform HatchAt transform ShuttleAt }, .012)
WriteBox("scene150Road", 0, .25, .2, .8) // the gate is nearly out of sight: the road before it counts too
