/* bake
folder scenes/scene47_assets
scene47
scene47_pressed  on scene47  sprite 1 145x144 Held=2..2
*/
// Screen 47: the lock of the side door. Its racks stand exactly where the game feels for them.
#include "train_room.inc"
View(<.5,-.3125,-2.836>, <.5,-.3125,0>, 20)
object { SideLock(0) }
#declare Bay = <(RackRight[1]-RackLeft[1])/2, .625*(RackBottom-RackTop)/4, 0>; // the game shows this button in place of any other
HotspotArea("scene47_pressed", <RackLeft[1]+Bay.x*.04,-.625*RackTop-Bay.y*1.96,0>, <RackLeft[1]+Bay.x*.96,-.625*RackTop-Bay.y*1.04,.001>)
box { <-2,-2,.05>, <3,2,.1> texture { Wall } }
#declare LampColor = Warm; Shine(<1.3,.9,-1.3>, 1.7, 1)
#for (R,0,2) WriteBox(concat("area",str(R+1,0,0)), RackLeft[R], RackTop, RackRight[R], RackBottom) #end
