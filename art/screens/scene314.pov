/* bake
scene314        twin
scene314_dial1  twin on scene314  Needle=-1
scene314_dial2  twin on scene314  Needle=1
*/
// Screen 314: the counter before the crate, on a case of cartridges.
#ifndef (Needle) #declare Needle = 0; #end
#declare CrateBare = 1;
#include "watch_room.inc"
#include "watch_room_near.inc"
#declare AirBlue = AirBlue*.45; // the dial's colours must be true
#declare CaseAt = transform { rotate y*168 translate <2.80,0,6.02> }
View(<2.56,.60,6.88>, <2.66,.33,5.6>, 52)
WatchWallBetween() WatchBack() object { CrateFinery transform CrateAt }
#declare CasePaint = FinePaint(Army*.75)
union { union { Block(<-.21,0,-.11>, <.21,.19,.11>, .008) Block(<-.216,.172,-.116>, <.216,.21,.116>, .006) #for (S,-1,1,2) Block(<S*.14-.012,0,-.114>, <S*.14+.012,.17,0>, .004) #end texture { CasePaint scale .3 } }
 object { Block(<-.025,.135,-.124>, <.025,.198,-.11>, .004) texture { FineSteel } }
 union { GeigerCounter(2.15*abs(Needle), Needle) object { GeigerFinery } scale 1.42 rotate y*-2 translate <-.01,.212,0> } transform CaseAt }
#declare LampColor = TorchWhite; Gleam(<3.10,.95,6.70>, <2.66,.33,5.8>, 1.4, 32)
ColdGleam(<1.6,.9,6.0>, <2.6,.3,5.6>, .7, 55)
Neglect(.55, .4) LightPool(<2.68,.35,5.8>, .7, <1.12,1.04,.92>, <.5,.62,.85>)
