/* bake
scene382
*/
// Screen 382: what lies before the monitors. No way leads here.
#include "kit.inc"
#include "handwriting.inc"
#include "console_post.inc"
View(<-.12,1.18,.98>, <1.20,.66,3.40>, 58)
object { // somebody sits in what the living monitor shows, and there is glass on the floor
 Drawing("console_camera_near.svg", PostTubeW, PostTubeH) finish { diffuse .15 emission .9*LampOn } no_shadow
 translate PostTube(PostLiving)-<PostTubeW/2,PostTubeH/2,-.002> transform PostScreensAt
}
PostHall() PostLamps() PostLampGleam(1.5)
