/* bake
scene384
*/
// Screen 384: a broken monitor. No way leads here.
#include "console_post.inc"
View(Placed(<-.36,1.13,-1.0>, PostScreensAt), Placed(<-.60,1.02,0>, PostScreensAt), 52)
// From so near, the chair's leg has to go in through the glass, and nothing hangs down from the monitor above
#declare PostScreens = union { object { PostRack } #for (I,0,5) union { PostMonitor(I) #if (I=3) clipped_by { plane { -y, -1.33 } } #end } #end object { PostSplinters }
 object { PostLegInTube translate -PostTube(0)-<.02,-.01,.10> rotate y*-38 rotate x*50 translate y*.06 rotate <-65,35,0> translate PostTube(0)+<0,-.15,.14> } transform PostScreensAt }
PostHall() PostLamps() PostLampGleam(3)
