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
View(<2.56,.60,6.88>, <2.66,.33,5.6>, 52)
WatchWallBetween() WatchBack() object { CrateFinery transform CrateAt }
#declare CasePaint = FinePaint(Army*.75)
CounterCase(Needle, 1) WatchCorner()
#if (LampOn) // the candle beside the case
 light_source { <2.503,.125,5.74>, rgb <1,.50,.17>*1.9 shadowless fade_distance .13 fade_power 2 }
#end
AirGlow(<2.503,.094,5.74>, .10, <.5,.24,.06>)
#declare LampColor = TorchWhite; Gleam(<3.10,.95,6.70>, <2.66,.33,5.8>, 1.4, 32)
ColdGleam(<1.6,.9,6.0>, <2.6,.3,5.6>, .7, 55)
Neglect(.55, .4) LightPool(<2.68,.35,5.8>, .7, <1.12,1.04,.92>, <.5,.62,.85>)
