/* bake
scene168
scene168_broom   on scene168  Broom=1
scene168_light1  on scene168  lamp cabin
*/
// Screen 168: the cabin of the telephonists (163).
#declare Inside = 1;
#include "bulkhead.inc"
#include "telephones.inc"
View(Placed(<2.45,1.55,-5.3>,CabinAt), Placed(<-.05,1.55,0>,CabinAt), 64) Neglect(.85, 1)
LightPool(Placed(<.3,1.3,-.2>,CabinAt), 2.1, <1,1,1>, <.36,.58,1>)
TheBulkhead()
union { CabinFittings() transform CabinAt }
CabinPorch()
union { // a brush mat before its door: among bristles the crate's shadow has no sharp edge
 #for (I,0,1)
  object {
   Block(<.54+.01*I,0,-.71+.01*I>, <1.51-.01*I,.022+.003*I,-.14-.01*I>, .006)
   pigment { granite scale .05 color_map { [.2 rgb <.055,.032,.016>*(1+I)] [.8 rgb <.095,.058,.030>*(1+I)] } }
   normal { granite .6 scale .03 } finish { diffuse .15 emission .55*LampOn }
  }
 #end
 transform CabinAt
}
box { <-2.54,-.06,.061>, <2.54,1.0,.07> texture { Wood } transform CabinAt } // no light shows between its planks and below them
#declare LampColor = <1,.60,.24>; Called("cabin") Shine(Placed(<-.25,2.0,2.0>,CabinAt), 4.6, 1.9) // as warm as its door's panes
HotspotArea("scene168Door", Placed(<.45,0,-.03>,CabinAt), Placed(<1.57,2.2,-.02>,CabinAt))
HotspotArea("scene168Chairs", Placed(<-2.65,.27,-.7>,CabinAt), Placed(<-.35,.95,-.69>,CabinAt))
HotspotArea("scene168Notices", Placed(<1.72,1.2,-.03>,CabinAt), Placed(<2.4,1.8,-.02>,CabinAt))
Hotspot("scene168Telephone", object { Telephone(2, 1) scale 1.3 translate <.14,1.15,-.01> transform CabinAt })
Hotspot("scene168Cable", object { HungCoil(.2, BlackRubber) translate <.12,1.75,0> transform CabinAt })
