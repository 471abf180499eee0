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
#declare LampColor = <1,.90,.72>; Shine(<.06,.46,-.26>, 2.0, .24) #declare LampColor = <.35,1,.85>; Shine(<.62,.05,-.4>, .30, .5)
#for (I,0,7) HotspotFlat(concat("cross",str(I+1,0,0)), FileKnobAt(I)-<FileArm,FileArm,0>, FileKnobAt(I)+<FileArm,FileArm,0>) #end
