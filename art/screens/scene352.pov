/* bake
scene352
scene352_text_*   on scene352  Words=1
*/
// Screen 352: Mara's note, in the light from the crack.
#include "cracked_room.inc"
View(Placed(<.19,.17,-.68>,CrackNoteAt), Placed(<.215,.175,0>,CrackNoteAt), 55)
// From near, a crack is a fine dark line in a shallow groove whose edges crumbled
#declare CrackVeins = union {
 object { CrackVeinNet(1, .80) pigment { bozo scale .012 color_map { [.35 rgbt <.70,.67,.60,.25>] [.6 rgbt <.70,.67,.60,1>] } }
  finish { diffuse .9 } translate -z*.0008 }
 object { CrackVeinNet(0, .68) pigment { granite scale .03 color_map { [.3 rgbt <.16,.12,.09,.30>] [.7 rgbt <.20,.16,.12,.62>] } }
  finish { diffuse .8 } translate -z*.0010 }
 object { CrackVeinNet(0, .26) pigment { rgb <.045,.036,.032> } finish { diffuse .8 } translate -z*.0012 }
 clipped_by { object { CrackShape(.045, -1, 1) inverse } } no_shadow
}
object { CrackWall } object { CrackNote } object { CrackPatches } object { CrackVeins }
#declare LampColor = ArtifactPearl*<1,.95,.8>;
Shine(<.72,1.62,-.42>, 1.25, .5)
#declare LampColor = <.65,.80,1>;
Shine(<1.8,1.2,-1.1>, .35, 1)
#declare LampColor = Warm;
