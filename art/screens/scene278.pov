/* bake
scene278
scene278_sign_*  on scene278  WingNamed=1
*/
// Screen 278: past the pipes (279) to the waste (282).
#include "dark_section.inc"
// so near by, somebody's coat dries on the pipe instead
#declare HungMask = union {
 union { torus { .0475,.0035 rotate x*90 translate x*.01 } cylinder { <-.02,-.04,0>, <-.05,-.15,0>, .0035 } texture { Chrome } }
 object { LongCoat(ArmyWool(<.085,.094,.054>), <.040,.029,.017>) scale <1,.91/1.10,1> translate z*.07 rotate y*48 translate <-.05,-.03,0> }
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
