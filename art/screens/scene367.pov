/* bake
scene367
scene367_hazmatopen_suit  on scene367  SuitLocker=1
scene367_hazmatopen       on scene367  SuitLocker=2
scene367_echo1_sheet      on scene367  lamp echo *1.7 bare  sprite 20 270x400  Echo=0..1
scene367_echo2_sheet      on scene367  lamp echo *1.7 bare  sprite 20 240x276  Crouches=1 Echo=0..1
*/
// Screen 367: the locker. Here somebody was once helped into a suit.
#include "last_corridor.inc"
#include "suit_lock_near.inc"
#declare LastLeafMarks = union { object { LastLeafMarks } object { SuitLockTrim transform LastLockPlace }
 object { SuitScratched scale .70 translate <LockerW/2,1.12,-.031> } }
#ifndef (Crouches) #declare Crouches = 0; #end // each has a sheet to himself, for their boxes overlap
View(<-.30,1.42,9.85>, <-.78,1.12,13>, 64)
#if (Bare) EchoLight(<-1.1,2.6,10.8>) #if (Crouches) CrouchEcho(Echo) #else SoldierEcho(Echo) #end #else SuitRoom() #end
HotspotArea("scene367to368", <-2.12,.1,12.45>, <-1.14,2.12,12.5>)
HotspotArea("scene367_echo1_sheet", SoldierAt+<-.98,-.12,0>, SoldierAt+<.42,1.98,.01>)
HotspotArea("scene367_echo2_sheet", CrouchAt+<-.50,-.25,0>, CrouchAt+<.70,1.38,.01>)
LastWindows()
HotspotArea("scene367Door", <-.72,.1,12.9>, <.72,2.15,13>)
