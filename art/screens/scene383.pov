/* bake
scene383
*/
// Screen 383: six monitors. One of them still looks (328).
#include "console_post.inc"
View(Placed(<.05,1.12,-2.15>, PostScreensAt), Placed(<.05,1.12,0>, PostScreensAt), 62) // straight on: the game lays a picture on the living glass
PostHall() PostLamps()
Hotspot("scene383Monitor", object { PostScreens })
Hotspot("scene383to328", union { PostMonitor(PostLiving) transform PostScreensAt })
HotspotFlat("screen", Placed(PostTube(PostLiving)-<PostTubeW/2-.008,PostTubeH/2-.008,0>, PostScreensAt), Placed(PostTube(PostLiving)+<PostTubeW/2-.008,PostTubeH/2-.008,0>, PostScreensAt))
