/* bake
scene41
scene41_clothes1_sheet  on scene41  sprite 15 313x425  Jacket=0..1
scene41_clothes2_sheet  on scene41  sprite 15 318x425  Cardigan=0..1
*/
// Screen 41: in the wardrobe. Behind a jacket and a cardigan, a rune is painted on its back.
#declare Wardrobe = 1;
#include "cabin.inc"
// The rune is drawn on the boards with chalk, which skips their pores
#declare RuneOutline = object { WardrobeRuneThing }
#declare Chalked = function(x,y,ax,ay,bx,by) { Limb(x,y,ax,ay,bx,by,.066,.066)/.0044 } // 1 in a stroke's middle, 0 at its edge
#declare ChalkRune = function(x,y) { max(max(Chalked(x,y,-.36,1.37,.36,.97),Chalked(x,y,-.36,.59,.36,.19)),
 max(max(Chalked(x,y,-.36,-.59,.36,-.19),Chalked(x,y,-.36,-.97,.36,-1.37)), Chalked(x,y,-.72,-1.3,-.72,1.3))) }
#declare WardrobeRuneThing = box { <-.85,-1.45,0>, <.5,1.5,.001>
 pigment { function { min(.99,max(0,1.1*min(.75,max(-1,ChalkRune(x,y)))+.75*(f_noise3d(x*38,y*9,2)-.5)+1.0*(f_noise3d(x*75,y*60,5)-.5)+.03)) }
  color_map { [.12 rgbt <.32,.33,.30,1>] [.50 rgbt <.32,.33,.30,.40>] [.90 rgbt <.36,.37,.335,.05>] } }
 finish { diffuse .9 } no_shadow #if (Far) no_image #end scale .155 translate <.575,1.25,.5443> }
#include "cabin_things.inc"
// From near by their seams are thin, and the cloth falls in folds from the shoulders
#declare Fall2 = function(x,y) { .62*Crease(x*8+.5*sin(y*5+x*6),y*1.1,4)+.38*Crease(x*21+.9*sin(y*4+x*9),y*2.1,9) }
// an empty sleeve
#declare Limp = function(x,y) {
 (InSleeve(x,y)>0)*Upto(Cloth2(x,y)-.015,.012)*(.020*(Crease(abs(x)*13+y*3,y*3.4,7)-.55)*Upto(-.22-y,.12)+.016*(Crease(abs(x)*6-y*9,y*20-abs(x)*8,3)-.5)*Bump(y+.46,.11))
}
#declare Hangs = function(x,y) { .062*(min(.55,Fall2(x,y))-.3)*Upto(-.21-y,.16) }
#declare Seams = function(x,y) { .60*Bump(InSleeve(x,y),.0055)*(y<-.17)+.62*(1-min(1,3.0*Fall2(x,y)))*Upto(-.23-y,.16)*(InSleeve(x,y)<0)+.8*Folds2(x,y) }
// A sewn-on pocket: it stands out, has a shadow below and a row of stitches within its edge. D tells how far within it lies
#declare PocketStitches = function(x,y,d) { .42*Bump(d-.0050,.0012)*(sin((x+y)*760)>-.5) }
#declare PocketShade = function(x,y,cx,cy,w,h) { .75*(Patch2(x,y,cx,cy,w,h)<0)*Upto(Patch2(x,y,cx,cy-.0055,w+.0015,h)-.001,.006)+PocketStitches(x,y,Patch2(x,y,cx,cy,w,h)) }
#declare JacketNear = function(x,y) { JacketFront(x,y)+.0045*(Upto(Patch2(abs(x),y,.098,-.300,.043,.050),.003)+Upto(Patch2(abs(x),y,.098,-.262,.046,.016),.003))+Hangs(x,y)*(InSleeve(x,y)<0)*Upto(Cloth2(x,y)-.016,.010)+Limp(x,y) }
#declare JacketTone = function(x,y) {
 1-Seams(x,y)-(InSleeve(x,y)<0)*(.55*Bump(Leaf(abs(x),y)+.003,.0032)+.45*Bump(x+.0215,.0026)*(y<-.15)+PocketShade(abs(x),y,.098,-.300,.043,.050)*(y<-.278)+PocketShade(abs(x),y,.098,-.262,.046,.016)+1.2*Upto(Neck(abs(x),y)-.004,.01)*(y>-.16))
}
#declare WoolNear = function(x,y) { WoolFront(x,y)+.0045*Upto(Patch2(abs(x),y,.105,-.545,.050,.055),.003)+Hangs(-x,y)*(InSleeve(x,y)<0)*Upto(Cloth2(x,y)-.016,.010)*(VNeck(abs(x),y)<0 | y<-.30)+Limp(x,y) }
#declare WoolTone = function(x,y) {
 1-Seams(-x,y)-(InSleeve(x,y)<0)*(.45*Bump(WoolBand(abs(x),y)+.002,.0032)+PocketShade(abs(x),y,.105,-.545,.050,.055)+1.2*Upto(VNeck(abs(x),y)-.004,.01)*(y>-.30))
}
#declare Nap = texture { // wool that was worn thin
 pigment { bozo octaves 2 scale <.08,.13,.08> color_map { [.2 rgbt <.02,.012,.01,.72>] [.48 rgbt <.2,.14,.1,1>] [.8 rgbt <.34,.25,.18,.80>] } } finish { diffuse .95 } }
#macro Garment(F, Shade, T) // finer than for the room
 union {
  object {
   Cut(F, .0026*(1+3*(Plain>0)))
   texture { T }
   texture { Nap }
   FoldShade(Shade, <-.28,-.73,0>, <.28,-.05,0>, .0016*(1+3*(Plain>0)))
  }
  object { Cut(Cloth2, .0026*(1+3*(Plain>0))) scale <1,1,-.5> texture { T } }
 }
#end
#declare TheJacket = union {
 object { Garment(JacketNear, JacketTone, JacketCloth) }
 SewnButtons(JacketNear, 5, -.20, .095, .002, .0105, <.34,.25,.14>)
 #for (S,-1,1,2) SewnButtons(JacketNear, 1, -.266, 0, .098*S, .0065, <.34,.25,.14>) #end
 object { Hanger }
}
// The cardigan's neck has a knitted rim, and a facing behind it
#macro NeckAt(T) #local X = .002+.056*abs(T); #local Y = -.290+.214*abs(T); (<(X-.003)*select(T,-1,1),Y,-.0005-WoolNear((X+.006)*select(T,-1,1),Y-.0015)>) #end
#declare Inwards = function(i) { max(0,1-.0035/(.002+.0035*abs(i))) }
#declare NeckRim = union {
 sphere_sweep { linear_spline 33 #for (I,-16,16) , NeckAt(I/16), .0042 #end texture { Wool } texture { Nap } }
 mesh {
  #for (I,-16,15)
   #local A = NeckAt(I/16)*<Inwards(I),1,1>; #local B = NeckAt((I+1)/16)*<Inwards(I+1),1,1>;
   triangle { A, B, A*<1,1,0>+z*.02 } triangle { B, A*<1,1,0>+z*.02, B*<1,1,0>+z*.02 }
  #end
  texture { Wool } texture { pigment { rgbt <.02,.015,.01,.35> } } }
}
#declare TheCardigan = union { object { NeckRim } object { Garment(WoolNear, WoolTone, Wool) } SewnButtons(WoolNear, 4, -.325, .095, .0, .0125, <.20,.095,.04>) object { Hanger } }
#macro Hung(Thing, Side, Aside) // a little askew, so that their sleeves almost touch all the way down
 object {
  Thing no_radiosity rotate z*select(Side,-2,3)*(1-Aside) rotate y*Side*68*Aside
  translate <select(Side,.309,.791)*(1-Aside)+(.56+Side*.43)*Aside,1.735,.27> transform WardrobeAt
 }
#end
View(Placed(<.56,1.42,-1.15>,WardrobeAt), Placed(<.56,1.30,.54>,WardrobeAt), 62)
Cabin()
Neglect(.3, .4) LightPool(Placed(<.56,1.38,.3>,WardrobeAt), .62, <1.12,1.04,.95>, <.62,.70,.78>)
#declare Half = <.310,.417,0>;
#declare JacketAt = Placed(<.258,1.365,.27>, WardrobeAt); #declare CardiganAt = Placed(<.866,1.365,.27>, WardrobeAt);
// What each garment and its shadow need on their way. Frames are opaque, so neither may come before the other
#macro Sweep(Left, Right) box { Placed(<Left,.889,.27>, WardrobeAt), Placed(<Right,1.782,.27>, WardrobeAt) } #end
Hotspot("scene41_clothes1_sheet", Sweep(-.075, .585))
Hotspot("scene41_clothes2_sheet", Sweep(.525, 1.195))
HotspotGrown("scene41Symbol", object { RuneOutline transform WardrobeAt }, .02)
Hotspot("scene41Clothes1", box { JacketAt-Half, JacketAt+Half })
Hotspot("scene41Clothes2", box { CardiganAt-Half, CardiganAt+Half })
