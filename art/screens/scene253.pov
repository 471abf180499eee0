/* bake
scene253
scene253_pincers  on scene253  Pincers=1
*/
// Screen 253: what lies on the tray since the last operation.
#include "surgery_near.inc"
#include "surgery_tray.inc"
#include "surgery_table_near.inc"
View(Placed(<-.17,1.33,-.46>, TrolleyAt), Placed(<0,TrayTop+.02,.06>, TrolleyAt), 56)
Neglect(.5, .25) Focus(.3, 1.05) LightPool(Placed(<0,TrayTop,0>, TrolleyAt), .4, <.8,.74,.7>, <.45,.58,.8>)
#declare LampColor = Warm;
// Slender, with grips
#declare PincersThing = union { object { Item_pincers scale <1,1,.5> texture { SurgicalSteel } }
 #for (S,-1,1,2) #for (I,0,7) box { <S*.0108-.0028,.052+I*.0032,-.0031>, <S*.0108+.0028,.0533+I*.0032,0> texture { Dark } } #end #end
 scale 1.15 rotate x*90 rotate y*14 translate <-.012,TrayTop+.006,-.070> transform TrolleyAt }
Surgery()
#declare LampColor = <1,.80,.60>; Gleam(Placed(<.55,1.25,.05>, TrolleyAt), Placed(<0,TrayTop,0>, TrolleyAt), 1.2, 34)
// A cloth lines the tray, so that steel makes no noise on it.
object {
 Block(<-.234,.895,-.129>, <.234,.9005,.129>, .002)
 texture { GreenCloth normal { average normal_map { [2 wrinkles .9 scale .09] [1 quilted .5 scale .003] } } }
 transform TrolleyAt
}
Hotspot("scene253Tray", object { Trolley transform TrolleyAt })
HotspotGrown("scene253Pincers", object { PincersThing }, .02)
