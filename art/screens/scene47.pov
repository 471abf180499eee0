/* bake
folder scenes/scene47_assets
scene47
scene47_pressed  on scene47  sprite 1 145x144 Held=2..2
*/
// Screen 47: the lock of the side door, seen straight on: the game lays a pressed button over any of its own.
#include "train_room.inc"
View(<.5,-.285,-3.6>, <.5,-.285,0>, 20)
#macro RackButton(Size, Pressed) // from near: old ivory, hollowed by fingers, dirty round the rim
 difference { Block(<-Size/2,-Size/2,-.022>, <Size/2,Size/2,.022>, .011) sphere { -z*.083, .07 }
  pigment { function { min(1,pow(max(abs(x),abs(y))/Size*2,4)*.7+.4*f_noise3d(x*60+Worn,y*60,Worn)) }
   color_map { [.1 rgb <.52,.49,.39>*(1-.72*Pressed)] [.5 rgb <.38,.34,.25>*(1-.72*Pressed)] [1 rgb <.12,.10,.07>*(1-.72*Pressed)] } }
  finish { specular .6*(1-.7*Pressed) roughness .012 } translate z*(.022*Pressed-.002) }
 #declare Worn = Worn+3.7;
#end
#declare Worn = 0;
object { SideLock(0) }
#declare Bay = <(RackRight[1]-RackLeft[1])/2, .625*(RackBottom-RackTop)/4, 0>;
HotspotArea("scene47_pressed", <RackLeft[1]+Bay.x*.04,-.625*RackTop-Bay.y*1.96,0>, <RackLeft[1]+Bay.x*.96,-.625*RackTop-Bay.y*1.04,.001>)
union { // its case
 #for (S,0,1) Block(<-.018+S*1.008,-.64,-.018>, <.01+S*1.008,.015,.09>, .008) Block(<-.018,-.64+S*.627,-.018>, <1.018,-.612+S*.627,.09>, .008) #end
 #for (I,0,3) object { Block(<-.025,-.025,-.022>, <.025,.025,.05>, .008) translate <mod(I,2),-.002-.621*int(I/2),0> texture { Brass } } #end
 FinePaint(<.07,.125,.125>) }
object { EdgeWear(.976, .6, 1) translate <.5,-.3125,0> clipped_by { box { <RackLeft[0],-.625*RackBottom,-1>, <RackRight[2],-.625*RackTop,1> inverse } } }
union { // the wall as the hall has it, and the door's frame
 box { <-1,0,0>, <3,3,.1> texture { Wall } } object { Block(<1.565,0,-.07>, <1.8,3,0>, .01) FinePaint(<.20,.13,.055>) }
 object { WallCrack(.2, .5, 0) translate <.53,1.62,0> } object { Streak(.8, .2, RustStain) translate <1,1.19,0> }
 translate <-.6,-1.72,0> scale 1/.86 translate z*.09 }
union { cylinder { 0, y, .016 } cylinder { 0, y*.03, .024 } texture { Steel } translate <.5,.015,.05> }
union { cylinder { 0, -y*.1, .0015 texture { OldPaper } } object { Label(24, .075, .1) translate <-.037,-.195,0> } rotate -z*3 translate <-.066,-.1,.07>}
sphere { <-.066,-.1,.08>, .012 texture { Brass } }
#declare LampColor = <1,.76,.46>; Gleam(<.15,.55,-.75>, <.48,-.28,0>, 1.45, 46)
#declare LampColor = <.35,.65,1>; Shine(<1.7,-.5,-.6>, .75, 1)
Neglect(.55, .3) LightPool(<.45,-.28,0>, .55, <1.1,1.05,1>, <.55,.66,.8>)
#for (R,0,2) HotspotFlat(concat("area",str(R+1,0,0)), <RackLeft[R],-.625*RackBottom,0>, <RackRight[R],-.625*RackTop,0>) #end
