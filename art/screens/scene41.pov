/* bake
scene41
scene41_clothes1_sheet  on scene41  sprite 15 292x398  Jacket=0..1
scene41_clothes2_sheet  on scene41  sprite 15 293x399  Cardigan=0..1
*/
// Screen 41: in the wardrobe. Behind a jacket and a cardigan, a rune is painted on its back.
#declare Wardrobe = 1;
#include "cabin.inc"
#include "cabin_things.inc"
// From near by their seams are thin, and the cloth falls in folds from the shoulders
#declare Fall2 = function(x,y) { Crease(x*8+.5*sin(y*5+x*6),y*1.1,4) }
#declare Hangs = function(x,y) { .046*(min(.5,Fall2(x,y))-.3)*Upto(-.21-y,.16) }
#declare Seams = function(x,y) { .60*Bump(InSleeve(x,y),.0055)*(y<-.17)+.75*(1-min(1,2.6*Fall2(x,y)))*Upto(-.23-y,.16)*(InSleeve(x,y)<0)+.8*Folds2(x,y) }
#declare JacketNear = function(x,y) { JacketFront(x,y)+Hangs(x,y)*(InSleeve(x,y)<0)*(Cloth2(x,y)>.012) }
#declare JacketTone = function(x,y) { 1-Seams(x,y)-(InSleeve(x,y)<0)*(.75*Bump(Leaf(abs(x),y)+.003,.0032)+.55*Bump(x+.0215,.0026)*(y<-.15)+.55*Bump(Patch2(abs(x),y,.098,-.300,.043,.050)+.0015,.0026)+.5*Bump(Patch2(abs(x),y,.098,-.262,.046,.016)+.0015,.0026)*(y<-.262)+1.2*Upto(Neck(abs(x),y)-.004,.01)*(y>-.16)) }
#declare WoolNear = function(x,y) { WoolFront(x,y)+Hangs(-x,y)*(InSleeve(x,y)<0)*(Cloth2(x,y)>.012)*(VNeck(abs(x),y)<0 | y<-.30) }
#declare WoolTone = function(x,y) { 1-Seams(-x,y)-(InSleeve(x,y)<0)*(.65*Bump(WoolBand(abs(x),y)+.002,.0032)+.6*Bump(Patch2(abs(x),y,.105,-.545,.050,.055)+.002,.0030)+1.2*Upto(VNeck(abs(x),y)-.004,.01)*(y>-.30)) }
#macro Garment(F, Shade, T) // finer than for the room
 union { object { Cut(F, .0026*(1+3*(Plain>0))) texture { T } FoldShade(Shade, <-.28,-.73,0>, <.28,-.05,0>, .0016*(1+3*(Plain>0))) } object { Cut(Cloth2, .007) scale <1,1,-.5> texture { T } } }
#end
#declare TheJacket = union { object { Garment(JacketNear, JacketTone, JacketCloth) } SewnButtons(JacketNear, 5, -.20, .095, .002, .0105, <.34,.25,.14>) object { Hanger } }
#declare TheCardigan = union { object { Garment(WoolNear, WoolTone, Wool) } SewnButtons(WoolNear, 4, -.325, .095, .0, .0125, <.20,.095,.04>) object { Hanger } }
#macro Hung(Thing, Side, Aside) // so close that nothing is seen between them
 object { Thing no_radiosity rotate y*Side*68*Aside translate <.56+Side*(.231+.199*Aside),1.735,.27> transform WardrobeAt }
#end
View(Placed(<.56,1.42,-1.15>,WardrobeAt), Placed(<.56,1.30,.54>,WardrobeAt), 62)
Cabin()
union { #declare WoodTint = <1.1,.95,.8>; // what carries the rail, and a shelf for hats
 #for (I,0,1) Board(<.022+I*1.056,1.68,.04>, <.042+I*1.056,1.80,.54>) cylinder { <.04+I*1.022,1.735,.27>, <.058+I*1.022,1.735,.27>, .03 texture { Brass } } #end
 Board(<.022,1.80,.12>, <1.098,1.822,.54>)
 object { Lavender translate <.575,1.735,.27> } transform WardrobeAt }
Neglect(.5, .4) LightPool(Placed(<.56,1.38,.3>,WardrobeAt), .62, <1.12,1.04,.95>, <.62,.70,.78>)
#declare Half = <.310,.417,0>; // of the space that a garment needs; the two overlap a little
#declare JacketAt = Placed(<.258,1.365,.27>, WardrobeAt); #declare CardiganAt = Placed(<.866,1.365,.27>, WardrobeAt);
Hotspot("scene41_clothes1_sheet", box { JacketAt-Half, JacketAt+Half })
Hotspot("scene41_clothes2_sheet", box { CardiganAt-Half, CardiganAt+Half })
HotspotGrown("scene41Symbol", object { WardrobeRuneThing transform WardrobeAt }, .02)
Hotspot("scene41Clothes1", box { JacketAt-Half, JacketAt+Half })
Hotspot("scene41Clothes2", box { CardiganAt-Half, CardiganAt+Half })
