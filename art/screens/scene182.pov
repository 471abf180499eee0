/* bake
scene182
scene182_green_light_off  on scene182  Lab2=2
scene182_red_light_on     on scene182  Lab2=-1
scene182_green_light_on   on scene182  Lab2=1
scene182_sign_*           on scene182  Named=1
scene182_light1           on scene182  lamp near *.5
*/
// Screen 182: the mountain came down here. On the left the second laboratory (183), whose eye blinks.
#ifndef (Lab2) #declare Lab2 = -2; #end
#include "lab_corridor.inc"
#include "plain_handle.inc"
View(<.85,1.45,.35>, <-.4,1.2,6>, 72)
LabMood(<-.8,1.2,5>, 2.4)
AirBeam(<1.05,1.15,3.5>, <-.2,1.2,6.8>, 36, LampAmber*.14)
BrokenHall()
Called("near") LabTube(<-.4,2.5,3.4>, z, 1.1) WorkLamp(<1.05,1.15,3.5>, <-.2,1.2,6.8>, 1.7)
#if (LampOn) light_source { <.05,2.05,2.15>, rgb <.50,.56,.62> shadowless fade_distance .45 fade_power 2 } #end // the corridor's light on the hanging sign
EyeLight(<-1.28,1.95,4.58>, Lab2)
Hotspot("scene182Collapse", box { <-1.5,.0,6.2>, <1.6,2.6,6.4> })
Hotspot("scene182to183", box { <-1.65,0,2.9>, <-1.5,2.16,4.9> })
Hotspot("scene182Pictures", object { NoticeBoard(.62, .5, 4, 26) rotate -z*9 translate <-.92,1.42,-.003> transform Lab2At })
