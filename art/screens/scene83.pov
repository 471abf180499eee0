/* bake
scene83_closed
scene83_open  DeskOpen=1
scene83_bag   on scene83_open  Bag=1
*/
// Screen 83: the desk's cupboard and its lock (60).
#include "office.inc"
View(<-.22,.46,1.42>, <-.22,.46,2.5>, 52)
Office()
#declare LampColor = Warm; Shine(<.18,1.0,1.1>, .42, .8) // so near, the room's lamps are not enough
Hotspot("scene83Door", object { DeskDoor transform DeskDoorAt })
HotspotGrown("scene83Bag", object { BagThing }, .01)
#declare LockOnDoor = transform { transform DeskLockAt transform DeskDoorAt }
HotspotGrown("scene83to60", box { <-.64,-.465,0>, <.64,.465,.01> transform LockOnDoor }, .01)
#for (I,0,7) Hotspot(concat("dial",str(I+1,0,0)), box { DeskDials[I]-WindowHalf, DeskDials[I]+WindowHalf+z*.001 transform LockOnDoor }) #end
