/* bake
folder scenes/scene60_assets
scene60
scene60_dial_sheet  on scene60  sprite 30 150x147  Turn=0..4.834
*/
// Screen 60: the lock of the teacher's desk. One roller is painted for all eight.
#include "kit.inc"
#include "desk_lock.inc"
View(<0,0,-7>, <0,0,0>, 13.04) // from afar, so that all rollers look alike; 1.6 wide at the plate
object { DeskLock(1) }
object { Block(<-1,-1,.42>, <1,1,.6>, .01) Varnished(<.20,.105,.05>) } // the desk
#declare LampColor = <1,.78,.50>; Shine(<-1.4,1.9,-3.6>, .95, 4) #declare LampColor = Cold; Shine(<2.4,-.6,-3.4>, .16, 4)
Hotspot("scene60_dial_sheet", box { DeskDials[0]-WindowHalf, DeskDials[0]+WindowHalf+z*.001 })
#for (I,0,7) Hotspot(concat("dial",str(I+1,0,0)), box { DeskDials[I]-WindowHalf, DeskDials[I]+WindowHalf+z*.001 }) #end
