/* bake
scene147
scene147_section1_*    on scene147  Words=5
scene147_section2_*    on scene147  Words=2
scene147_unlocked      on scene147  Section1=1
scene147_door_open     on scene147  Section1=2
scene147_bulkhead_open on scene147  BulkheadUp=1
scene147_open          on scene147  HatchOpen=1
scene147_light1        on scene147  lamp door
scene147_light2        on scene147  lamp mast3
*/
// Screen 147: two doors and a road. Left section 1 (148), right section 2, where nobody goes any more, ahead the shuttle (149).
#declare GateEdge = 0; #declare Faint = 0;
#include "cavern.inc"
#include "cavern_left.inc"
#include "cavern_near.inc"
View(<1.2,1.85,45>, <1.4,4.6,70>, 80) Neglect(.6, 5)
LightPool(<1,4,82>, 34, <1.55,1.46,1.30>, <.52,.60,.86>) AirGlow(Placed(<-1.2,.75,-2.9>,Section2At), .8, Amber*.3)
Cavern() CavernLeft()
CavernLamps() NearGlow(<1,15,52>, .7, 20)
DoorLamp() ShuttleLamp()
HotspotArea("scene147to149", <-5,0,74>, <9,8,74.1>)
Hotspot("scene147to148", box { <-4.6,0,-.1>, <4.6,7,0> transform Section1At })
Hotspot("scene147Collapse", box { <-4.6,0,-.1>, <4.6,7,0> transform Section2At })
Hotspot("scene147Cart", object { HandCart rotate y*-14 translate <2.95,.06,50.9> })
