/* bake
folder scenes/scene268_assets
scene268
*/
// Screen 268: the locked drawer of the filing cabinet. The game moves the eight knobs in their crosses.
#include "medical_cabinets.inc"
View(<.25,.159,-3.5>, <.25,.159,0>, 8.17)
RoomBehind(<.30,.46,.40>, <.8,1,.9>, 3)
object { FileFront(0, FileStart) } object { FileHandle() translate <.25,.030,-.012> }
#for (S,-1,1,2) object { Block(<.0,-.33,-.012>, <.50,-.012,.01>, .004) texture { FilePaint } translate y*select(S,0,0,.66) } #end
object { Block(<-.2,-.3,.012>, <.7,.7,.03>, .004) texture { FilePaint } }
// Somebody shut the drawer in a hurry.
object { Label(24, .075, .09) rotate z*-13 translate <.335,.268,-.0135> }
object { Engraving(18, .034, .028) translate <.455,.026,-.0125> }
#declare LampColor = <1,.93,.78>; Shine(<-.05,.55,-.42>, 1.5, .45) #declare LampColor = <.45,1,.85>; Shine(<.75,-.1,-.5>, .28, .6)
#for (I,0,7) HotspotFlat(concat("cross",str(I+1,0,0)), FileKnobAt(I)-<FileArm,FileArm,0>, FileKnobAt(I)+<FileArm,FileArm,0>) #end
