/* bake
scene234
scene234_on          on scene234  Solved=1
scene234_slide1_off  on scene234  Slide=1
scene234_slide2_off  on scene234  Slide=2
scene234_slide3_off  on scene234  Slide=3
scene234_slide4_off  on scene234  Slide=4
scene234_slide1_on   on scene234_on  Slide=1
scene234_slide2_on   on scene234_on  Slide=2
scene234_slide3_on   on scene234_on  Slide=3
scene234_slide4_on   on scene234_on  Slide=4
*/
// Screen 234: the microscope's stage, where slides are laid.
#include "engineering.inc"
View(Placed(<-.19,.25,-.47>, StageAt), Placed(<.02,.045,-.02>, StageAt), 60)
Neglect(.3, .2) Focus(.15, .85)
EngineeringThings()
object { StageScales }
#declare LampColor = <1,.80,.55>; Gleam(Placed(<.30,.42,-.42>, StageAt), Placed(<0,.04,0>, StageAt), 2.1, 46) // the slide's number is read here
Wash(Placed(<-.42,.25,-.2>, StageAt), <1,1.15,1.9>, .4) Wash(<.1,BeamY,BeamZ>, <.7,.04,.02>, .2)
HotspotArea("scene234Holder", Placed(<-.17,0,-.13>, StageAt), Placed(<.17,.005,.09>, StageAt))
