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
#macro NameCard(Kind) // in a brass holder, a name that was written by hand; some are gone
 union {
  difference { Block(<-.056,-.021,-.004>, <.056,.020,.002>, .001) box { <-.050,-.015,-1>, <.050,1,1> } texture { Brass } }
  #if (mod(Kind,5)!=2)
   union {
    box { <-.049,-.0155,-.0016>, <.049,.017,0> pigment { bozo turbulence 1 scale .03 translate Kind color_map { [.3 rgb <.47,.41,.27>] [.8 rgb <.34,.27,.15>] } } }
    #local S = seed(Kind*7+3); #local Last = <-.038,-.006,-.0018>;
    #for (J,1,int(22+13*rand(S)))
     #local Next = <-.039+.0021*J+.0016*cos(J*1.9),-.002+(.0035+.0035*rand(S))*sin(J*1.9)+.009*(J=1|rand(S)<.09),-.0018>;
     cylinder { Last, Next, .0008 pigment { rgb <.02,.03,.07> } }
     #local Last = Next;
    #end
    rotate z*(2.4*sin(Kind*2.1))
   }
  #end
  no_shadow
 }
#end
#declare Patch = 2;
object { DeskLock(1) }
#declare Patch = 5;
difference { box { <-1,-1,.08>, <1,1,.45> } box { <-.6,-.43,0>, <.6,.43,1> } FinePaint(<.03,.09,.06>) } // the door
object { EdgeWear(1.27, .92, 1) clipped_by { box { <-.57,-.39,-1>, <.57,.42,1> inverse } } }
#for (I,0,7) union { // each little locker has its hinges, rivets, a brass rim and its own chips
 object { EdgeWear(.26, .366, mod(I,4)) translate -z*.016 clipped_by { box { -WindowHalf-z, WindowHalf+z inverse } } }
 #for (S,-1,1,2) cylinder { <-.134,S*.11-.025,-.018>, <-.134,S*.11+.025,-.018>, .008 }
  cylinder { <-.104,S*.102,-.016>, <.104,S*.102,-.016>, .004 }
  cylinder { <S*.104,-.102,-.016>, <S*.104,.102,-.016>, .004 }
  sphere { <S*.108,.16,-.016>, .006 }
  #end
 object { NameCard(I) translate <-.004,-.139,-.0165> }
 texture { Brass } translate DeskDials[I] } #end
object { TapedPicture(39, .26, .26, 7) translate <.80,.09,.07> } object { TiedTag(.03, 4) scale 2.4 translate <-.725,.25,.08> }
#declare LampColor = <1,.76,.46>; Gleam(<-1.3,1.5,-2.1>, <-.05,.05,0>, 1.7, 24) #declare LampColor = <.4,.72,1>; Shine(<2.6,-.8,-1.8>, .32, 3)
Hotspot("scene60_dial_sheet", box { DeskDials[0]-WindowHalf, DeskDials[0]+WindowHalf+z*.001 })
#for (I,0,7) Hotspot(concat("dial",str(I+1,0,0)), box { DeskDials[I]-WindowHalf, DeskDials[I]+WindowHalf+z*.001 }) #end
