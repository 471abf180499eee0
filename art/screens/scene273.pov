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
object { ObsLockFrame transform ObsLockPlace }
object { Scores(<-.5,-.38,-.0105>, <.5,.38,-.0105>, 60, .05, 3) texture { Brass } transform ObsLockPlace }
union { // its string goes through the eyelet
 object { TiedTag(.07, 8) }
 Tubing(array[3] {<0,-.062,-.0072>,<0,-.0695,-.0104>,<.0012,-.0785,-.0106>}, .0011) Matt(<.45,.38,.25>)
 scale 1.1 translate <.885,1.50,-.032>
}
#declare LampColor = <1,.82,.58>; Gleam(ObsLockAt+<-.42,.55,-.55>, ObsLockAt+<-.03,.03,0>, 2.5, 42)
#declare LampColor = <.35,.80,.85>; Shine(ObsLockAt+<.75,-.3,-.35>, 1.3, .55)
ObsSquares()
