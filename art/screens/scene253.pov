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
#declare PincersThing = union {
 #for (S,-1,1,2)
  sphere_sweep {
   cubic_spline 8, <0,.140,0>,.0022, <S*.0014,.1275,0>,.0030, <S*.0058,.104,0>,.0031, <S*.0098,.070,0>,.0032, <S*.0088,.046,0>,.0030,
    <S*.0046,.020,0>,.0019, <S*.0010,.001,0>,.0009, <0,-.010,0>,.0008 tolerance .001 scale <1,1,.5>
  }
  #for (I,0,7) cylinder { <S*.0096,.0545+I*.0032,0>, <S*.0098,.0555+I*.0032,0>, .0034 scale <1,1,.5> texture { Dark } } #end
 #end
 texture { DullSteel }
 scale 1.15 rotate x*90 rotate y*14 translate <-.012,TrayTop+.006,-.070> transform TrolleyAt }
#declare OpTable = union { object { OpTable } // its cloth reaches over the end, and has a hem
 union { object { GreenSheet(.90, .966, .8012, .0414) translate y*.0006 } #for (J,0,139) cylinder { SheetAt(.966, J*.01), SheetAt(.966, J*.01+.01), .0022 } sphere { SheetAt(.966, J*.01), .0022 } #end
  texture { GreenCloth } translate OpTableAt } }
Surgery()
#declare LampColor = <1,.80,.60>; Gleam(Placed(<.55,1.25,.05>, TrolleyAt), Placed(<0,TrayTop,0>, TrolleyAt), 1.2, 34)
Hotspot("scene253Tray", object { Trolley transform TrolleyAt })
HotspotGrown("scene253Pincers", object { PincersThing }, .02)
HotspotArea("scene253Instruments", Placed(<-.235,TrayTop,-.135>, TrolleyAt), Placed(<.025,TrayTop,.150>, TrolleyAt))
