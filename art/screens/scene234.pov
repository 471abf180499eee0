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
#declare SpotPower = 1.1; // the slide's number is read here
#include "engineering.inc"
View(Placed(<0,.27,-.38>, StageAt), Placed(<0,.01,-.035>, StageAt), 48)
EngineeringRoom()
HotspotArea("scene234Holder", Placed(<-.17,0,-.13>, StageAt), Placed(<.17,.005,.09>, StageAt))
