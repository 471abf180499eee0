/* bake
scene41
scene41_clothes1_sheet  on scene41  sprite 15 292x398  Jacket=0..1
scene41_clothes2_sheet  on scene41  sprite 15 293x399  Cardigan=0..1
*/
// Screen 41: in the wardrobe. Behind a jacket and a cardigan, a rune is painted on its back.
#declare Wardrobe = 1;
#include "cabin.inc"
View(Placed(<.56,1.42,-1.15>,WardrobeAt), Placed(<.56,1.30,.54>,WardrobeAt), 62)
Cabin()
union { #declare WoodTint = <1.1,.95,.8>; // what carries the rail, and a shelf for hats
 #for (I,0,1) Board(<.022+I*1.056,1.68,.04>, <.042+I*1.056,1.80,.54>) cylinder { <.04+I*1.022,1.735,.27>, <.058+I*1.022,1.735,.27>, .03 texture { Brass } } #end
 Board(<.022,1.80,.12>, <1.098,1.822,.54>) transform WardrobeAt }
#declare Half = <.306,.417,0>; // of the space that a garment needs
#declare JacketAt = Placed(<.56-.306,1.365,.27>, WardrobeAt); #declare CardiganAt = Placed(<.56+.306,1.365,.27>, WardrobeAt);
Hotspot("scene41_clothes1_sheet", box { JacketAt-Half, JacketAt+Half })
Hotspot("scene41_clothes2_sheet", box { CardiganAt-Half, CardiganAt+Half })
HotspotGrown("scene41Symbol", object { WardrobeRuneThing transform WardrobeAt }, .02)
Hotspot("scene41Clothes1", box { JacketAt-Half, JacketAt+Half })
Hotspot("scene41Clothes2", box { CardiganAt-Half, CardiganAt+Half })
