/* bake
scene233
scene233_microscope_on  on scene233  Solved=1
scene233_slide1_off     on scene233  Slide=1
scene233_slide2_off     on scene233  Slide=2
scene233_slide3_off     on scene233  Slide=3
scene233_slide4_off     on scene233  Slide=4
scene233_slide1_on      on scene233_microscope_on  Slide=1
scene233_slide2_on      on scene233_microscope_on  Slide=2
scene233_slide3_on      on scene233_microscope_on  Slide=3
scene233_slide4_on      on scene233_microscope_on  Slide=4
*/
// Screen 233: the microscope: its stage (234) and its eyepieces (259). The box beside it is out of sight.
#include "engineering.inc"
View(Placed(<.10,.92,-1.15>, MicAt), Placed(<.01,.36,-.08>, MicAt), 52)
EngineeringRoom()
HotspotArea("scene233to234", Placed(<-.24,.16,-.26>, MicAt), Placed(<.24,.30,.02>, MicAt))
HotspotGrown("scene233Binos", object { Eyepieces transform MicAt }, .02)
