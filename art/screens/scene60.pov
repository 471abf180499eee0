/* bake
folder scenes/scene60_assets
scene60
scene60_dial_sheet  on scene60  sprite 30 150x147  Turn=0..4.834
*/
// Screen 60: the lock of the teacher's desk. One roller is painted for all eight.
#include "kit.inc"
#include "desk_lock.inc"
View(<0,0,-7>, <0,0,0>, 13.04) // from afar, so that all rollers look alike; 1.6 wide at the plate
Neglect(.3, .5) LightPool(<-.1,.1,0>, .7, <1.08,1,.9>, <.5,.6,.75>)
#declare Patch = 2;
object { DeskLock(1) }
#declare Patch = 5;
difference { box { <-1,-1,.08>, <1,1,.45> } box { <-.6,-.43,0>, <.6,.43,1> } FinePaint(<.03,.09,.06>) } // the door
#for (I,0,7) union { // each little locker has its hinges, rivets, and a brass rim
 #for (S,-1,1,2) cylinder { <-.134,S*.11-.025,-.018>, <-.134,S*.11+.025,-.018>, .008 }
  cylinder { <-.104,S*.102,-.016>, <.104,S*.102,-.016>, .004 }
  cylinder { <S*.104,-.102,-.016>, <S*.104,.102,-.016>, .004 }
  sphere { <S*.108,.16,-.016>, .006 }
  #end
 object { NameCard(I) translate <-.004,-.139,-.0165> }
 texture { Brass } translate DeskDials[I] } #end
object { TapedPicture(39, .26, .26, 7) no_shadow translate <.80,.09,.07> } // it lies close on the wood
object { TiedTag(.03, 4) scale <2.4,2.4,.8> translate <-.725,.25,.08> }
#declare LampColor = <1,.76,.46>; Gleam(<-1.3,1.5,-2.1>, <-.05,.05,0>, 1.7, 24) #declare LampColor = <.4,.72,1>; Shine(<2.6,-.8,-1.8>, .32, 3)
Hotspot("scene60_dial_sheet", box { DeskDials[0]-WindowHalf, DeskDials[0]+WindowHalf+z*.001 })
#for (I,0,7) Hotspot(concat("dial",str(I+1,0,0)), box { DeskDials[I]-WindowHalf, DeskDials[I]+WindowHalf+z*.001 }) #end
