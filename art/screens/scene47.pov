/* bake
folder scenes/scene47_assets
scene47
scene47_pressed  on scene47  sprite 1 145x144 Held=2..2
*/
// Screen 47: the lock of the side door, seen straight on: the game lays a pressed button over any of its own.
#include "train_room.inc"
View(<.5,-.285,-3.6>, <.5,-.285,0>, 20)
object { SideLock(0) }
#declare Bay = <(RackRight[1]-RackLeft[1])/2, .625*(RackBottom-RackTop)/4, 0>;
HotspotArea("scene47_pressed", <RackLeft[1]+Bay.x*.04,-.625*RackTop-Bay.y*1.96,0>, <RackLeft[1]+Bay.x*.96,-.625*RackTop-Bay.y*1.04,.001>)
object { LockCase }
object { EdgeWear(.976, .6, 1) translate <.5,-.3125,0> clipped_by { box { <RackLeft[0],-.625*RackBottom,-1>, <RackRight[2],-.625*RackTop,1> inverse } } }
union { // the wall as the hall has it, and the door's frame
 box { <-1,0,0>, <3,3,.1> texture { Wall } } object { Block(<1.565,0,-.07>, <1.8,3,0>, .01) FinePaint(<.20,.13,.055>) }
 object { WallCrack(.2, .5, 0) translate <.53,1.62,0> } object { Streak(.8, .2, RustStain) translate <1,1.19,0> }
 translate <-.6,-1.72,0> scale 1/.86 translate z*.055 }
union { cylinder { 0, y, .016 } cylinder { 0, y*.03, .024 } texture { Steel } translate <.5,.015,.035> }
#declare LampColor = <1,.76,.46>; Gleam(<.15,.55,-.75>, <.48,-.28,0>, 1.45, 46)
#declare LampColor = <.35,.65,1>; Shine(<1.7,-.5,-.6>, .75, 1)
Neglect(.55, .3) LightPool(<.45,-.28,0>, .55, <1.1,1.05,1>, <.55,.66,.8>)
#for (R,0,2) HotspotFlat(concat("area",str(R+1,0,0)), <RackLeft[R],-.625*RackBottom,0>, <RackRight[R],-.625*RackTop,0>) #end
HotspotArea("scene47Note", <-.112,-.31,.03>, <-.018,-.10,.04>)
