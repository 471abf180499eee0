/* bake
scene353
scene353_text_*   on scene353  Words=1
scene353_remote   on scene353  Remote=1
*/
// Screen 353: where Mara sat and watched: her note (352), and a remote control.
#include "cracked_room.inc"
View(<.74,1.52,-2.75>, <.70,1.09,0>, 56)
CrackRoom() CrackLamps()
Hotspot("anomaly", object { ArtifactBox(CrackBallAt, CrackBallR) })
HotspotGrown("scene353to352", object { CrackNote }, .006)
HotspotGrown("scene353Remote", object { CrackRemote }, .02)
Hotspot("scene353Plaster", object { CrackPatches })
