/* bake
scene172  Chained=0 Padlocked=0
scene172_chains_locked    on scene172  Chained=1
scene172_padlock_intact   on scene172_chains_locked  Padlocked=1
scene172_padlock_eaten    on scene172_chains_locked  Padlocked=2
scene172_acidanim__sheet  on scene172_padlock_intact  lamp acid bare  sprite 16 200x300  Time=0..0.9375
*/
// Screen 172: what holds the gate. Acid does not think much of brass.
#include "gate_hall.inc"
#ifndef (Time) #declare Time = 0; #end
View(ChainAt+<-.07,-.06,-.80>, ChainAt+<-.005,-.158,0>, 42)
#if (Bare) Fizz(Time) #else
 GateHall()
 LobbyTube() #declare LampColor = Warm; Shine(ChainAt+<.25,.35,-.7>, .5, .5)
#end
Hotspot("scene172Padlock", box { ChainAt-<.11,.25,.06>, ChainAt+<.11,.10,-.06> })
Hotspot("scene172_acidanim__sheet", box { ChainAt+<-.13,-.315,-.066>, ChainAt+<.13,.075,-.065> })
