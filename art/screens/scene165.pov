/* bake
scene165                hole Seen=1
scene165_bulkhead_open  on scene165  sprite 1 640x520  BulkheadUp=1..1
scene165_door1          on scene165  sprite 1 640x520  Lift=0..0
scene165_door2          on scene165  sprite 1 640x520  Lift=3..3
scene165_door3          on scene165  sprite 1 640x520  Lift=6..6
scene165_door4          on scene165  sprite 1 640x520  Lift=9..9
scene165_door_open       on scene165  Section3=1
scene165_text_*         on scene165  Words=4
scene165_light1         on scene165  lamp flood
scene165_light2         on scene165  lamp cabin
scene165_light3         on scene165  lamp section3
*/
// Screen 165: before the bulkhead (167). Right the door of section 3 (166), left the telephonists' cabin (168).
#declare RockNear = 1;
#declare Inside = 1;
#include "bulkhead.inc"
#include "welder_cart.inc"
#include "telephones.inc"
#declare Ripples = .006;
#include "cavern_near.inc"
// Dry at its right edge: a puddle there mirrors scraps of the door's letters
#declare Road = union { object { Road scale <-1,1,1> } object { Block(<1.6,-.1,137>, <3.99,.0615,147>, .003)
 texture { function { min(1,max(0,(x-1.6)/1.2)) } texture_map { [0 WornRoad scale <-1,1,1>] [1 DryRoad] } } } }
View(<1.2,1.9,134>, <1.0,6.0,172>, 66) Neglect(.8, 3)
LightPool(Placed(<-.5,4,-4>,BulkheadAt), 15, <1.2,1.12,1.02>, <.38,.48,.72>)
AirGlow(Placed(<3.45,4.1,-1.75>,Section3At), 1.6, Warm*.16) AirGlow(Placed(<-1.2,1.8,-.6>,CabinAt), 2, Amber*.12)
TheBulkhead()
union { CabinFittings() transform CabinAt } CabinPorch()
#declare LampColor = <1,.60,.24>; Called("cabin") Shine(Placed(<-1.2,2.3,1.9>,CabinAt), 1.2, 1.5)
DoorHotspots("scene165")
HotspotArea("scene165Door", Placed(<-7,0,1>,BulkheadAt), Placed(<7,11,1.01>,BulkheadAt))
HotspotArea("scene165to166", Placed(<-4.6,0,0>,Section3At), Placed(<4.6,7,.01>,Section3At))
Hotspot("scene165to168", object { TheCabin transform CabinAt })
