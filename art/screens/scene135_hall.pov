/* bake
scene135_background
scene135_background_open  BulkheadUp=1
*/
// What the lift's doors open on, from the same eye as screen 135. A wall stands for the car: what it hides costs nothing.
#include "cavern.inc"
#declare DoorsAt = <0,GalleryY,-2>; // the middle of their threshold
View(DoorsAt+<.05,1.25,-3.5>, DoorsAt+<.05,1.25,0>, 72)
Cavern() CavernLamps()
difference { box { <-4,-2,-.02>, <4,5,-.01> } box { <-.9,-.05,-1>, <.9,2.13,1> } texture { Dark } no_shadow translate DoorsAt }
union { object { AnyCrate(.86,.72,.7,2) } object { AnyCrate(.78,.64,.6,0) rotate -y*5 translate <.02,.72,.05> } translate DoorsAt+<-1.38,0,.8> } // goods for the lift; they hide the door of section 1, which may be open or not
#declare LampColor = <.38,.64,1>; Shine(DoorsAt+<-.4,3.0,2.6>, .45, 2)
#declare LampColor = <.72,.90,1>; Shine(DoorsAt+<.4,2.3,-.85>, .55, 1) // the car's own lamp
