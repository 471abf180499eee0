/* bake
scene353
scene353_text_*   on scene353  Words=1
scene353_remote   on scene353  Remote=1
*/
// Screen 353: where Mara sat and watched: her note (352), and a remote control.
#include "cracked_room.inc"
View(<.74,1.52,-2.75>, <.70,1.05,0>, 56)
CrackRoom() CrackLamps()
Neglect(.6, .7) LightPool(<.42,1.45,0>, 1.05, <1.06,1.0,.98>, <.60,.60,.66>)
Hotspot("anomaly", object { ArtifactBox(CrackBallAt, CrackBallR) })
HotspotGrown("scene353to352", object { CrackNote }, .006)
HotspotGrown("scene353Remote", object { CrackRemote }, .02)
Hotspot("scene353Plaster", object { CrackPatches })
