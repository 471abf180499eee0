/* bake
scene380
scene380_console_*  on scene380  Words=1
*/
// Screen 380: before the console (325), beside it the window to the Artifact (381).
#include "console_post.inc"
View(<-.22,1.48,2.85>, <-.13,1.20,6>, 74)
PostHall() PostLamps()
Hotspot("scene380to325", object { ConsoleMachine(0) transform PostConsoleAt })
HotspotFlat("scene380to381", PostPaneLo, PostPaneHi)
Hotspot("scene380Telephone", object { PostPhoneBox })
Hotspot("anomaly", object { ArtifactBox(PostThing, PostThingR) })
