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
#include "marks.inc"
View(Placed(<-.085,.235,-.44>, StageAt), Placed(<0,.040,-.02>, StageAt), 58)
EngineeringRoom()
union {
 // The lens in use: milled rings, a coloured band, and its glass
 #for (J,0,1) #for (I,0,35) cylinder { <.0225-J*.005,.138-J*.027,0>, <.0245-J*.005,.149-J*.027,0>, .0013 rotate y*I*10 texture { OldBrass } } #end #end
 torus { .0155,.0014 translate y*.103 Plastic(<.4,.03,.02>) } cone { y*.091, .0125, y*.082, .008 texture { Chrome } }
 // Scales along two edges, and the scratches of a thousand slides
 union { #for (I,-32,32) box { <I*.005-.0004,0,-.131>, <I*.005+.0004,.0004,-.124+.006*(mod(I,5)=0)> } #end #for (I,-21,21) box { <.180,0,I*.005-.0004>, <.173-.006*(mod(I,5)=0),.0004,I*.005+.0004> } #end Matt(<.55,.50,.38>) }
 object { Scores(<-.15,-.10,0>, <.15,.03,0>, 44, .035, 4) rotate x*90 translate y*.0008 }
 #for (S,-1,1,2) #for (I,0,29) cylinder { <S*.259,.034,0>, <S*.281,.034,0>, .0018 rotate x*I*12 translate -y*.011 texture { OldBrass } } #end #end
 object { Engraving(17, .05, .04) rotate x*90 translate <-.135,.0005,-.085> }
 transform StageAt }
#declare LampColor = <.45,.70,1>; Shine(Placed(<.42,.16,-.12>, StageAt), .7, .3)
HotspotArea("scene234Holder", Placed(<-.17,0,-.13>, StageAt), Placed(<.17,.005,.09>, StageAt))
