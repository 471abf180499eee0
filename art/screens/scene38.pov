/* bake
scene38
scene38_trianglekey   on scene38  Key=1
*/
// Screen 38: over the bed, a key with a three-cornered foot.
#include "cabin.inc"
View(KeyAt+<.14,.02,-.98>, KeyAt+<.10,-.04,0>, 60)
Cabin()
HotspotGrown("scene38Key", object { KeyThing }, .02)
