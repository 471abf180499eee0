/* bake
scene381
*/
// Screen 381: at the window. What hangs there is held by nothing.
#include "console_post.inc"
View(<.95,1.52,4.05>, <1.08,1.50,8>, 66)
PostHall() PostLamps()
Hotspot("anomaly", object { ArtifactBox(PostThing, PostThingR) })
