/* bake
folder scenes/scene285_assets
scene285
scene285_button1 on scene285  Seat=1
scene285_button2 on scene285  Seat=2
scene285_button3 on scene285  Seat=3
scene285_button4 on scene285  Seat=4
*/
// Screen 285: the lock on the lid of the radiation bin, seen from above.
#include "kit.inc"
#include "waste_lock.inc"
#ifndef (Seat) #declare Seat = 0; #end
#declare TorchDust = 0;
View(<0,-.012,-.72>, <0,-.012,0>, 54)
object { WasteLid }
#if (Seat) object { WasteButton(Seat) } #end
box { <-4,-3,.95>, <4,3,1> texture { Lead } }
TorchLight(<-.05,.05,0>, 1.15)
#for (I,1,4) WasteButtonSpot(I) #end
WasteDots(transform { scale 1 })
