/* bake
scene383         hole Lit=1
scene383_remote  on scene383  Remote=1
*/
// Screen 383: six monitors. One of them still looks (328).
#include "her_notes_near.inc"
#include "console_post.inc"
#include "camera_remote.inc"
// From near by one sees what is etched on their boards
#declare PostBoard = pigment { image_map { png concat("circuit_board.svg",".png") interpolate 2 } translate <-.5,-.5,0> scale <.45,.28,1> rotate z*90 translate <-.15,0,0> }
#declare PostScreens = union { object { PostRack } #for (I,0,5) PostMonitor(I) #end object { PostSplinters } transform PostScreensAt }
View(Placed(<.05,1.12,-2.15>, PostScreensAt), Placed(<.05,1.12,0>, PostScreensAt), 62)
Neglect(.6, .5) LightPool(Placed(PostTube(PostLiving), PostScreensAt), .8, <1,1.05,1.05>, <.62,.62,.72>)
PostHall() PostLamps()
PostLampGleam(3)
#if (Remote) HungRemote() #end
// the wall past the rack lies in its shadow: some of the console's light comes back from the ceiling
#if (LampOn) light_source { Placed(<1.42,1.75,-.30>, PostScreensAt), rgb <.22,.50,.62>*.28 shadowless fade_distance .38 fade_power 2 } #end
Hotspot("scene383Monitor", object { PostScreens })
Hotspot("scene383to328", union { PostMonitor(PostLiving) transform PostScreensAt })
#include "living_glass.inc"
