/* bake
scene237         RedBox=1
scene237_slides  on scene237  Specimens=1
*/
// Screen 237: into the red box.
#ifndef (Specimens) #declare Specimens = 0; #end
#include "engineering.inc"
#include "red_box_near.inc"
#include "slides.inc"
#declare TwoSlides = union {
 object { FineSlide(3) scale 1.95 rotate y*2 translate <.17,.0445,.077> }
 object { FineSlide(4) scale 1.95 rotate -y*3 translate <.17,.0445,.153> } transform BoxAt
}
View(Placed(<.08,.38,-.24>, BoxAt), Placed(<.185,.075,.105>, BoxAt), 60)
Neglect(.35, .2) Focus(.1, .62)
EngineeringThings() #if (Specimens) object { TwoSlides } #end
#declare LampColor = <1,.78,.52>;
Gleam(Placed(<.42,.36,-.2>, BoxAt), Placed(<.17,.04,.11>, BoxAt), 2.3, 42)
Wash(Placed(<-.15,.2,-.15>, BoxAt), <.5,.7,1.2>, .3)
WriteBox("scene237Base", 0, 0, 1, 1)
HotspotGrown("scene237Slides", object { TwoSlides }, .01)
