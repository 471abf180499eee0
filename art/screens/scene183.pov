/* bake
scene183
scene183_green_light_off  on scene183  Lab2=2
scene183_red_light_on     on scene183  Lab2=-1
scene183_green_light_on   on scene183  Lab2=1
scene183_sign_*           on scene183  Named=1
scene183_light1           on scene183  lamp near *.5
scene183_door_sheet       on scene183_green_light_off  sprite 9 420x600 Ajar=0..1
*/
// Screen 183: before the second laboratory. Somebody scratched its number out.
#ifndef (Lab2) #declare Lab2 = -2; #end
#declare Close = 1;
#include "lab_corridor.inc"
#include "plain_handle.inc"
#declare RawConcrete = texture { GrittyConcrete }
View(<1.35,1.42,2.35>, <-1.6,1.18,4.3>, 66)
LabMood(<-1.6,1.4,4.1>, 1.6)
BrokenHall()
Called("near") LabTube(<-.4,2.5,3.4>, z, 1.4) WorkLamp(<1.05,1.15,3.5>, <-.2,1.2,6.8>, 1.7)
EyeLight(<-1.28,1.95,4.58>, Lab2)
Hotspot("scene183Door", box { <-1.65,0,2.9>, <-1.55,2.16,4.18> })
Hotspot("scene183_door_sheet", box { <-1.65,0,3.0>, <-1.6,2.08,4.08> })
HotspotGrown("scene183Label", box { <-1.62,1.22,4.44>, <-1.6,1.33,4.72> }, .012)
Hotspot("scene183Pictures", object { NoticeBoard(.62, .5, 4, 26) rotate -z*9 translate <-.92,1.42,-.003> transform Lab2At })
