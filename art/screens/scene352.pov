/* bake
scene352
scene352_text_*   on scene352  Words=1
*/
// Screen 352: Mara's note, in the light from the crack.
#include "cracked_room.inc"
View(Placed(<.19,.17,-.68>,CrackNoteAt), Placed(<.215,.175,0>,CrackNoteAt), 55)
object { CrackWall } object { CrackNote } object { CrackPatches } object { CrackVeins }
#declare LampColor = ArtifactPearl*<1,.95,.8>;
Shine(<.72,1.62,-.42>, 1.25, .5)
#declare LampColor = <.65,.80,1>;
Shine(<1.8,1.2,-1.1>, .35, 1)
#declare LampColor = Warm;
