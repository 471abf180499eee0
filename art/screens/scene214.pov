/* bake
scene214                     LockDoor=0 DrumLid=1
scene214_dudoor_closed_off   on scene214  LockDoor=1
scene214_dudoor_open         on scene214  LockDoor=2
scene214_suctioncups         on scene214  DrumLid=2
scene214_lid_off             on scene214  DrumLid=0
scene214_light1              on scene214  lamp door *.5
*/
// Screen 214: behind the curtain: barrels (216), canisters, and the door with the disc lock (218).
#include "open_sack_near.inc"
#include "chemical_store.inc"
#include "poison_near.inc"
View(<.3,1.5,.05>, <0,1.14,4.4>, 68)
StoreMood(<0,1.1,3.6>, 2, 1) AirGlow(DrumBulb, .7, Cold*.14) AirBeam(<.87,2.42,3.65>, <.87,0,3.9>, 42, <1,.68,.34>*.10)
DrumRoom() #if (LockDoor=2) union { PoisonLeak() SideReagents() transform PoisonAt } #end
PoisonLight(PoisonAt)
Hotspot("scene214Chemicals", object { Canisters transform CanistersAt })
Hotspot("scene214Chemicals2", object { Carboys transform CarboysAt })
Hotspot("scene214to216", union { cylinder { 0, y*DrumH, DrumR translate EmptyDrumAt } cylinder { 0, y*DrumH, DrumR translate FullDrumAt } })
Hotspot("scene214to218", box { <0,0,0>, <LockDoorW,LockDoorH,.02> transform LockDoorAt })
HotspotGrown("scene214Hoist", box { <-.36,1.63,3.47>, <-.24,2.6,3.49> }, .005)
HotspotArea("scene214Board", <-.60,1.20,DrumEnd-.02>, <-.06,1.86,DrumEnd>)
