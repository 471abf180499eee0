/* bake
folder scenes/scene268_assets
scene268
*/
// Screen 268: the locked drawer of the filing cabinet. The game moves the eight knobs in their crosses.
#include "medical_cabinets.inc"
View(<.25,.171,-3.5>, <.25,.171,0>, 8.17)
object { FileFront(0, FileStart) } object { FileHandle() translate <.25,.042,-.012> }
object { Block(<-.004,.322,-.014>, <.504,.6,.01>, .004) texture { FilePaint } } box { <-.1,-.1,.03>, <.6,.6,.04> pigment { rgb .005 } }
// Somebody shut the drawer in a hurry.
object { Label(24, .075, .09) rotate z*-13 translate <.318,.281,-.0135> clipped_by { plane { y, .3195 } } }
object { Engraving(18, .034, .028) translate <.455,.042,-.0125> }
// Years of thumbs, all round every cross alike.
#for (I,0,7) #for (K,0,3) object { Screw(.0022) translate FileKnobAt(I)+<(mod(K,2)-.5)*.088,(int(K/2)-.5)*.065,-.0007> } #end object { Fingered(.042) translate FileKnobAt(I)-z*.0009 } #end
object { Fingered(.05) scale <2,.8,1> translate <.25,.04,-.0123> } box { <0,0,-.01215>, <.5,.318,-.0121> texture { RustRuns scale <.07,.09,.07> } texture { Scratches scale .6 } no_shadow }
#declare LampColor = <1,.90,.72>; Shine(<.10,.44,-.20>, 2.0, .21) #declare LampColor = <.35,1,.85>; Shine(<.62,.05,-.4>, .22, .5)
#for (I,0,7) HotspotFlat(concat("cross",str(I+1,0,0)), FileKnobAt(I)-<FileArm,FileArm,0>, FileKnobAt(I)+<FileArm,FileArm,0>) #end
