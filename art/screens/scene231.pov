/* bake
scene231
scene231_hexkey          on scene231  Hexkey=1
scene231_hose            on scene231  Hose=1
scene231_laserboxlid_off on scene231  Lid=2
scene231_microscopelight on scene231_laserboxlid_off  Solved=1
scene231_redbox_open     on scene231  RedBox=1
scene231_slide1          on scene231  Slide=1
scene231_slide2          on scene231  Slide=2
scene231_slide3          on scene231  Slide=3
scene231_slide4          on scene231  Slide=4
scene231_light1          on scene231  lamp spot *.5
scene231_light2          on scene231  lamp tube *.5
*/
// Screen 231: the engineering laboratory, as one enters. Ahead the great microscope (232), on the right the shelf and a bench (236).
#include "engineering.inc"
View(<-.75,1.42,.15>, <.42,1.16,4.4>, 70)
Neglect(.65, 1) LightPool(<.4,1.1,4>, 2, <1.45,1.28,1.05>, <.55,.65,.85>) AirGlow(BenchBulb, .3, Warm*.35) AirGlow(<-2.55,BeamY,BeamZ>, .5, Red*.4)
EngineeringRoom()
ScopeScreen()
Hotspot("scene231to232", union { object { Microscope transform MicAt } object { LaserBody transform LaserAt } object { OpticalBox } object { SlateBench(2.85, .98) translate <-1.78,0,4.78> } })
Hotspot("scene231to236", union { object { ShelfThing } object { ScopeFace transform ScopeAt } object { SlateBench(2.15, .80) transform ScopeBenchAt } })
Hotspot("scene231Drawings", object { Drawings })
