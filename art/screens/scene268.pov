/* bake
folder scenes/scene268_assets
scene268
*/
// Screen 268: the locked drawer of the filing cabinet. The game moves the eight knobs in their crosses.
#include "medical_cabinets.inc"
#include "files_near.inc"
View(<.25,.171,-3.5>, <.25,.171,0>, 8.17)
Neglect(.26, .2)
object { FileFront(0, FileStart) }
object { Block(<-.004,.322,-.014>, <.504,.6,.01>, .004) texture { FilePaint } } box { <-.1,-.1,.03>, <.6,.6,.04> pigment { rgb .005 } }
object { FileFinery }
// The handle, on two feet that are screwed on
union {
 #for (S,-1,1,2)
  union {
   object { Block(<-.011,-.021,-.003>, <.011,.021,.001>, .002) } cone { 0, .0105, -z*.020, .0085 } torus { .0078,.0022 rotate z*90 translate -z*.022 }
   #for (K,-1,1,2) object { Screw(.003) translate <0,K*.0155,-.0032> } #end translate x*S*.052
  }
  sphere { <S*.064,0,-.022>, .0078 }
 #end
 cylinder { <-.064,0,-.022>, <.064,0,-.022>, .0078 }
 texture { FineSteel } translate <.25,.042,-.012>
}
#declare LampColor = <1,.72,.42>; Gleam(<.60,.36,-.24>, <.30,.18,0>, 1.5, 44) #declare LampColor = <.3,.65,1>; Shine(<-.15,.1,-.2>, .7, .3)
#for (I,0,7) HotspotFlat(concat("cross",str(I+1,0,0)), FileKnobAt(I)-<FileArm,FileArm,0>, FileKnobAt(I)+<FileArm,FileArm,0>) #end
HotspotFlat("scene268Slip", <.312,.280,-.013>, <.350,.320,-.013>)
