/* bake
scene246_closed
scene246_open         Medicine=1
scene246_spraybottle  on scene246_open  Spray=1
scene246_projslide    on scene246_open  Slide=1
scene246_film1                on scene246_closed  Film=1
scene246_film2                on scene246_closed  Film=2
scene246_film3                on scene246_closed  Film=3
scene246_film4                on scene246_closed  Film=4
*/
// Screen 246: the light box (275) and the medicine cabinet (247).
#include "ward.inc"
#include "ward_cabinet_near.inc"
View(<1.96,1.53,10.38>, <1.96,1.53,13>, 61) // straight at the wall, or the game could not move the films along the light box
Neglect(.3, .8) LightPool(<2.0,1.6,13>, 1.15, <1.12,1.08,1.0>, <.62,.76,.86>) AirGlow(<1.36,1.72,12.7>, .4, XrayBlue*.06)
#undef Medicines
#macro Medicines() // its shadow is soft, since the light box shines on it from the other side
 object { MedCabinet(Medicine) transform MedAt no_shadow } #if (Spray) object { SprayThing } #end #if (Slide) object { MedSlideThing } #end
 box {
  <-.20,-.22,-.0137>, <MedCabinetSize.x+.12,MedCabinetSize.y+.10,-.0136>
  pigment {
   function { 1/((1+exp((abs(x-.305)-.345)/.022))*(1+exp((abs(y-.335)-.385)/.026))) }
   color_map { [0 rgb 0 transmit 1] [1 rgb 0 transmit .42] }
  }
  finish { diffuse 0 } no_shadow #if (Far) no_image #end transform MedAt
 }
#end
Ward(4) MedicineNear()
Hotspot("scene246to247", object { MedCabinet(Medicine) transform MedAt })
Hotspot("scene246to275", object { XrayThing() })
HotspotArea("lightbox", Placed(<-.5,-.24,0>, XrayAt), Placed(<.5,.24,.001>, XrayAt))
Hotspot("scene246Fever", object { FeverChart translate <.70,2.27,12.998> })
