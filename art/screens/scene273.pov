/* bake
folder scenes/scene273_assets
scene273
*/
// Screen 273: the lock in the padding of the observation room's door. The game lights its squares.
#include "kit.inc"
#declare FineSteel = SatinSteel;
#include "observation_door.inc"
#include "cloth.inc"
View(<ObsLockAt.x-.02,ObsLockAt.y-.01,-.95>, ObsLockAt, 54)
Neglect(.4, .25)
// From near, the padding bulges, and puckers round its studs
#declare Tuft = function(x,y) { sqrt(abs(sin(pi*(x/.17+y/.24))*sin(pi*(x/.17-y/.24)))) }
#declare Bulge = function(x,y) { .003+Tuft(x,y)*(.024+.004*f_noise3d(x*60,y*22,0)) }
object { Relief(Bulge, <-.1,1,0>, <1.1,1.75,0>, .032, .002) translate -z*.018
 pigment {
  function { Tuft(x,y)*(.7+.3*f_noise3d(x*30,y*30,0)) }
  color_map { [0 rgb ObsFelt*.2] [.5 rgb ObsFelt*.9] [1 rgb ObsFelt*1.4+.008] }
 }
 normal { granite .12 scale .01 }
 finish { specular .14 roughness .06 }
 }
object { PaddedStuds(<-.1,1,-.028>, <1.1,1.75,0>) }
object { ObsLock transform ObsLockPlace }
union { // its frame is moulded and riveted, its plate ruled and scratched
 #for (S,-1,1,2)
  cylinder { <-.543,S*.413,0>, <.543,S*.413,0>, .014 }
  cylinder { <S*.543,-.413,0>, <S*.543,.413,0>, .014 }
  #for (T,-1,1,2) sphere { <S*.543,T*.413,0>, .024 } #end
  box { <-.47,S*.345-.002,-.011>, <.47,S*.345+.002,0> } #for (I,-4,4) sphere { <I*.105,S*.372,-.008>, .007 } #end #end
 object { Scores(<-.5,-.38,-.0105>, <.5,.38,-.0105>, 60, .05, 3) } object { Engraving(17, .06, .06) scale 2 translate <-.40,0,-.01> }
 object { Tubing(array[4] {<-.3,.42,.01>,<-.3,.5,-.01>,<-.36,.62,-.01>,<-.5,.8,0>}, .014) texture { Zinc } normal { gradient y 1 sine_wave scale .016 } }
 texture { Brass } transform ObsLockPlace }
object { TiedTag(.07, 8) scale 1.1 translate <.885,1.50,-.05> }
#declare LampColor = <1,.82,.58>; Gleam(ObsLockAt+<-.42,.55,-.55>, ObsLockAt+<-.03,.03,0>, 2.5, 42)
#declare LampColor = <.35,.80,.85>; Shine(ObsLockAt+<.75,-.3,-.35>, 1.3, .55)
ObsSquares()
