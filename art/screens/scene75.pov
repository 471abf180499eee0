/* bake
scene75
scene75_key            on scene75  DrainKey=1
scene75_faucet_sheet   on scene75  Handle=1  sprite 15 388x275  Turn=0..90
scene75_water_sheet    on scene75  lamp water bare  sprite 24 227x314  Stream=0..1
*/
// Screen 75: the sink from above.
#include "kitchenette_near.inc"
View(<1.60,1.62,2.40>, <1.61,.98,2.90>, 66)
Neglect(.35, .3) LightPool(<1.6,.85,2.92>, .40, <1.14,1.17,1.24>, <.72,.79,.94>)
#if (Bare) object { Pouring }
#else KitchenetteNear()
 #declare WoodTint = <1.75,1.5,1.15>; // between the worktop's boards: from above one would see down
 #for (I,0,1) Board(<.09+1.92*I,CounterY-.030,2.59>, <SinkX-.01+1.48*I,CounterY-.0012,3.18>) #end
#end
Hotspot("scene75_faucet_sheet", box { HandleAt-<.075,.01,.075>, HandleAt+<.075,.06,.075> })
Hotspot("scene75_water_sheet", box { <BowlAt.x-.10,BowlAt.y-.17,BowlAt.z-.12>, <BowlAt.x+.10,BowlAt.y+.19,BowlAt.z+.12> })
HotspotGrown("scene75Drain", cylinder { BowlAt-y*.17, BowlAt-y*.16, .06 }, .02)
HotspotGrown("scene75FaucetHandle", union { object { Tap } object { HandleThing } }, .015)
