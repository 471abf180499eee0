/* bake
scene118
scene118_coin    on scene118  Quarter=1
scene118_sign_*  on scene118  ReturnWords=1
*/
// Screen 118: the coin return.
#include "vending_room.inc"
#include "vending_near.inc"
#declare Cup = Placed(CupAt, SnackAt);
View(Cup+<.15,.12,-.37>, Cup+<-.035,.012,0>, 58)
Neglect(.55, .15) LightPool(Cup, .17, <1.24,1.17,1.08>, <.42,.50,.74>) Focus(.30, .60)
VendingRoom()
#if (Far) cone { <1.078,.883,0>, .022, <1.078,.883,-.0022>, .012 transform SnackAt } #end // too thin a sticker for dirt to run down from its rim
// A steel guard round the cup, scratched by all who hoped for change
union {
 union {
  #for (S,-1,1,2) Block(<S*.074-.016,-.078,-.003>, <S*.074+.016,.061,0>, .0015) #end
  Block(<-.06,-.078,-.0029>, <.06,-.05,0>, .0015)
  Block(<-.06,.05,-.0029>, <.06,.061,0>, .0015)
  texture { WornSteel }
 }
 SteelFrame(<-.0478,-.0398,0>, <.0478,.0408,0>, .0148, -.0168)
 object { Block(<-.0476,-.041,-.0148>, <.0476,-.0217,-.0075>, .003) texture { WornSteel } } // the lip, worn by searching fingers
 #for (I,0,3) object { Screw(.0052) translate <(mod(I,2)-.5)*.154,.048-int(I/2)*.113,-.003> } #end
 #for (S,-1,1,2) object { Screw(.003) translate <S*.0905,.086,-.004> } #end
 box { // its floor is bare where coins fell, and dark in its corners
  <-.0470,-.0400,-.004>, <.0470,-.0397,.059>
  pigment {
   function { min(.99,max(0,1.25*exp(-pow(x/.030,4)-pow((z-.024)/.021,4))+.5*(f_noise3d(x*160,1,z*160)-.5)+.25*(f_noise3d(x*900,2,z*60)-.5))) }
   color_map { [0 rgb <.050,.042,.032>] [.45 rgb <.15,.14,.125>] [1 rgb <.31,.31,.29>] }
  }
  normal { granite .10 scale .02 } finish { diffuse .7 specular .35 roughness .04 }
 }
 translate Cup }
// a glimmer from the works: is there something in it?
#if (LampOn) light_source { Cup+<.012,.028,.012>, rgb <1,.62,.34>*.50 fade_distance .045 fade_power 2 shadowless } #end
CabinetTube()
#declare LampColor = <1,.88,.70>; Gleam(Cup+<.24,.30,-.38>, Cup-y*.01, 1.9, 24)
#declare LampColor = PinkLight; Shine(Cup+<.48,.02,-.20>, 1.1, .35)
#declare LampColor = <.42,1,.95>; Shine(Cup+<-.42,.20,-.10>, 1.0, .25)
Hotspot("scene118Label", object { ReturnPlate transform SnackAt })
HotspotGrown("scene118Coin", object { QuarterThing transform SnackAt }, .03)
