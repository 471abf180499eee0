/* bake
scene384
*/
// Screen 384: a broken monitor. No way leads here.
#include "console_post.inc"
View(Placed(<-.50,1.12,-.95>, PostScreensAt), Placed(<-.66,1.02,0>, PostScreensAt), 50)
PostHall() PostLamps()
