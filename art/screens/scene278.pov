/* bake
scene278
scene278_sign_*  on scene278  WingNamed=1
*/
// Screen 278: past the pipes (279) to the waste (282).
#include "dark_section.inc"
#macro OpenCoat(Stuff, Lining) // a LongCoat whose front falls open, so that one sees its lining
 #local Opening = intersection { #for (S,-1,1,2) plane { vnormalize(<S*.33,-.052,0>), .067 } #end plane { z, -.035 } inverse }
 union {
  union {
   GarmentNet(CoatSkirt, 60, 126, -.10, -1.10, .017, array[1] {9}, 9, .45)
   clipped_by { Opening }
   texture { pigment { rgb Lining } finish { diffuse .8 } } interior_texture { Stuff } // its net is wound inside out
  }
  union {
   torus { .060,.013 scale <1,1.7,.72> rotate x*-20 translate <0,-.112,-.062> clipped_by { Opening } }
   #for (S,-1,1,2)
    object { GarmentNet(CoatArm, 48, 48, -.13, -.74, .011, array[2] {-.46,-.24}, 9, 0) scale <S,1,1> }
    prism {
     linear_spline 0, .006, 6, <.002,-.43>, <.084,-.245>, <.060,-.215>, <.078,-.190>, <.046,-.105>, <.002,-.43>
     rotate -x*90 rotate x*6 scale <S,1,1> translate -z*.108
    }
    object { Block(<-.058,-.045,-.005>, <.058,0,0>, .0025) rotate x*6 rotate -y*S*17 rotate z*S*5 translate <S*.108,-.60,-.142> }
   #end
   texture { Stuff }
  }
  #for (I,0,3) // buttons of horn
   union {
    cylinder { -z*.003, z*.004, .0125 } torus { .0115,.0025 rotate x*90 translate -z*.003 }
    #for (S,-1,1,2) sphere { <S*.0035,0,-.003>, .0018 pigment { rgb .006 } } #end
    Plastic(<.17,.125,.070>) translate <.012,-.48-I*.14,-.149-I*.007>
   }
  #end
 }
#end
// so near by, somebody's coat dries on the pipe instead
#declare HungMask = union {
 union { torus { .0475,.0035 rotate x*90 translate x*.01 } cylinder { <-.02,-.04,0>, <-.05,-.15,0>, .0035 } texture { Chrome } }
 object { OpenCoat(ArmyWool(<.085,.094,.054>), <.030,.021,.013>) scale <1,.91/1.10,1> translate z*.07 rotate y*48 translate <-.05,-.03,0> }
 rotate y*-72
}
View(<-.62,1.5,9.75>, <-1.95,1.28,16.9>, 64)
DarkSection()
TorchLight(<-1.5,1.1,16>, 2.1)
NightFill(<-1.1,1.7,11.4>, 1.1, 1.8)
DoorGlow() NightFill(<-1.1,2.0,22>, 3, 2)
Neglect(.7, 1) LightPool(<-1.5,1.0,15.6>, 2.6, <1.55,1.30,1.0>, <.82,.97,1.2>)
Hotspot("scene278Bucket", object { DripBucketThing })
Hotspot("scene278Coat", object { HungMask rotate y*72 translate <-.20,1.18,11.95> })
HotspotArea("scene278to282", <-1.72,0,16.9>, <-.38,2.6,17>)
HotspotShape("scene278to279", array[4] { <-2.7,1.95,12.6>, <-2.7,1.95,15.2>, <-2.7,.4,15.2>, <-2.7,.4,12.6> })
