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
#declare MedDepth = union { // what stands in it shades its back, and its side darkens towards there
 #local W = MedCabinetSize.x; #local H = MedCabinetSize.y;
 box {
  <.014,.014,-.0194>, <W-.014,H-.014,-.0193>
  pigment {
   function {
    min(.99,.22+.50*exp((x-W+.014)/.05)+.45*exp((.014-x)/.05)+.55*exp((y-H+.014)/.05)
     +.50*(y<.480)*exp((y-.480)/.045)+.50*(y<.265)*exp((y-.265)/.045))
   }
   color_map { [0 rgb 0 transmit 1] [1 rgb 0 transmit .25] }
  }
 }
 #local Standing = array[12] { // the foot of each, and its height
  <.070,.014,.10>, <.190,.014,.08>, <.310,.014,.11>, <.435,.014,.11>, <.555,.014,.09>, <.065,.273,.095>, <.575,.273,.085>,
  <.065,.488,.125>, <.175,.488,.095>, <.310,.488,.10>, <.440,.488,.12>, <.560,.488,.145>
 };
 #for (I,0,11)
  #local P = Standing[I]; #local High = P.z;
  box {
   <-.055,0,0>, <min(.055,W-.077-P.x),High+.03,.00002>
   pigment {
    function { 1/((1+exp((abs(x)-.030)/.006))*(1+exp((y-High)/.008))) }
    color_map { [0 rgb 0 transmit 1] [1 rgb 0 transmit .42] }
   }
   translate <P.x+.062,P.y,-.0196-I*.00004>
  }
 #end
 box {
  <W-.0146,.014,-.195>, <W-.0144,H-.014,-.019>
  pigment { gradient z scale .2 color_map { [.05 rgbf <.62,.52,.42,1>] [.9 rgbf <.26,.23,.19,1>] } }
 }
 finish { diffuse 0 } no_shadow #if (Far) no_image #end
}
#undef Medicines
#macro Medicines() // its shadow is soft, since the light box shines on it from the other side
 object { MedCabinet(Medicine) transform MedAt no_shadow } object { MedDepth transform MedAt } #if (Spray) object { SprayThing } #end #if (Slide) object { MedSlideThing } #end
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
HotspotArea("scene246Cupboard", <.62,0,12.56>, <2.12,.95,12.6>)
