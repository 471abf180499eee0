/* bake
scene135_background
scene135_background_open  BulkheadUp=1
*/
// What the lift's doors open on, from the same eye as screen 135. A wall stands for the car: what it hides costs nothing.
#include "cavern.inc"
#include "cavern_left.inc"
#include "cavern_near.inc"
#declare DoorsAt = <0,GalleryY,-2>; // the middle of their threshold
View(DoorsAt+<.05,1.25,-3.5>, DoorsAt+<.05,1.25,0>, 72)
LightPool(<0,5,95>, 60, <1.5,1.42,1.3>, <.70,.80,1.0>)
Cavern() object { OnGallery }
CavernLamps() StairLamps()
difference { box { <-4,-2,-.02>, <4,5,-.01> } box { <-.9,-.05,-1>, <.9,2.13,1> } texture { Dark } no_shadow translate DoorsAt }
// The gallery's floor: plates of steel, worn bright on the way to the stairs
#declare DeckPlates = union {
 #for (J,0,4)
  #for (I,0,3) object { Block(<-3.19+I*1.6,-.02,.02+J*1.46>, <-1.61+I*1.6,.012,1.465+J*1.46>, .006) } #end
 #end
 FinePaint(<.15,.165,.165>)
 texture { Scratches scale 3 }
}
object { DeckPlates translate DoorsAt }
union { object { Block(<-3.2,.012,7.12>, <.5,.10,7.18>, .008) } FinePaint(<.42,.28,.04>) translate DoorsAt } // a kerb, so that nothing rolls off
// Luggage that was too much for the stairs. It hides the door of section 1, which may be open or not
union { object { AnyCrate(.86,.72,.7,2) } object { Suitcase(.72, .50, .24, <.16,.075,.035>) rotate -y*4 translate <.07,.72,.05> }
 object { Suitcase(.62, .20, .40, <.05,.11,.12>) rotate y*3 translate <.13,1.225,.04> } translate DoorsAt+<-1.38,0,.8> }
#declare LampColor = <.38,.64,1>; Shine(DoorsAt+<-.4,3.0,2.6>, .45, 2)
#declare LampColor = <1,.90,.76>; Shine(DoorsAt+<.35,1.9,-.9>, 1.5, 1) // the car's own lamp
