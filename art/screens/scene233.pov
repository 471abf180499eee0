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
#declare Sheen = 0; // else what stands about shows as pale patches on the foot
#include "engineering.inc"
View(Placed(<-.32,.78,-1.24>, MicAt), Placed(<.045,.42,-.06>, MicAt), 54)
Neglect(.4, .4) AirGlow(BenchBulb, .22, Warm*.3) Focus(.3, 1.8)
EngineeringThings() object { StageScales }
#declare LampColor = <1,.80,.55>; Gleam(Placed(<.55,1.10,-.95>, MicAt), Placed(<0,.36,-.1>, MicAt), 3.4, 24)
#declare LampColor = <.55,.66,1>; Gleam(Placed(<-1.1,.9,-.55>, MicAt), Placed(<-.1,.3,0>, MicAt), 1.9, 48)
#declare LampColor = <1,.80,.55>; Gleam(<.62,2.0,3.75>, <.95,BeamY,BeamZ>, .8, 40) // on the laser
Wash(<1.35,1.95,4.15>, <.21,.165,.12>, .6) Wash(<-.45,1.85,4.2>, <.17,.17,.20>, .7) // no corner of the wall is black
Wash(<-.1,BeamY,BeamZ>, <.7,.04,.02>, .2)
HotspotArea("scene233to234", Placed(<-.24,.19,-.24>, MicAt), Placed(<.24,.30,.02>, MicAt))
HotspotGrown("scene233Binos", object { Eyepieces transform MicAt }, .02)
