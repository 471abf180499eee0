/* bake
scene384
*/
// Screen 384: a broken monitor. No way leads here.
#include "console_post.inc"
#include "console_tube.inc"
View(Placed(<-.36,1.13,-1.0>, PostScreensAt), Placed(<-.60,1.02,0>, PostScreensAt), 52)
#declare PostScreens = union {
 object { PostRack }
 #for (I,0,5) union { PostMonitor(I) #if (I=3) clipped_by { plane { -y, -1.33 } } #end } #end
 #for (I,0,1) object { TubeBoard translate PostTube(I) } #end
 object { PostSplinters } transform PostScreensAt
}
PostHall() PostLamps() PostLampGleam(3)
