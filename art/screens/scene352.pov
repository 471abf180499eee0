/* bake
scene352
scene352_text_*   on scene352  Words=1
*/
// Screen 352: Mara's note, in the light from the crack.
#include "cracked_room.inc"
View(Placed(<.225,.185,-.60>,CrackNoteAt), Placed(<.225,.18,0>,CrackNoteAt), 55)
object { CrackWall } object { CrackNote } object { CrackPatches }
#declare LampColor = ArtifactPearl; Shine(<.15,1.75,-.85>, .85, 1) #declare LampColor = <.65,.80,1>; Shine(<1.8,1.2,-1.1>, .35, 1) #declare LampColor = Warm;
