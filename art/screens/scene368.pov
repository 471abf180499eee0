/* bake
scene368_closed
scene368_hazmatsuit  on scene368_closed  SuitLocker=1
scene368_empty       on scene368_closed  SuitLocker=2
*/
// Screen 368: face to face with what hangs in the locker; its lock is 329.
#include "last_corridor.inc"
#include "suit_lock_near.inc"
#declare LastLeafMarks = union { object { LastLeafMarks } object { SuitLockTrim transform LastLockPlace }
 object { SuitScratched scale .70 translate <LockerW/2,1.12,-.031> }
 torus { .158,.0176 rotate x*90 translate LastPane-z*.032 texture { Zinc } } } // the pane's ring was turned: it has no grain
View(<-1.28,1.42,10.50>, <-1.68,1.34,12.5>, 66)
SuitRoom()
union { // the bottles' rope ends in an eye on the wall
 Block(<-2.60,.655,LastZ-.925>, <-2.590,.785,LastZ-.835>, .003)
 torus { .020,.0065 rotate x*90 translate <-2.572,.72,LastZ-.88> }
 #for (S,-1,1,2) sphere { <-2.590,.72+S*.046,LastZ-.88>, .009 } #end
 texture { Zinc }
}
HotspotArea("scene368Hazmat", <-2.05,.1,12.5>, <-1.2,2.05,12.55>)
Hotspot("scene368to329", object { LastLock() transform LastLockPlace transform LockerAt })
LastWindows()
