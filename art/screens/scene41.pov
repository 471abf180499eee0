/* bake
scene41
scene41_clothes1_sheet  on scene41  sprite 15 313x425  Jacket=0..1
scene41_clothes2_sheet  on scene41  sprite 15 305x425  Cardigan=0..1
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
// From near by each is a body with its own sleeves: they hang free beside it, bend at the elbow and end in open cuffs
#declare BodyOf = function(x,y,w,swing) { Rounded(.0021*(1-pow(abs(x)/w,5)-pow(max(0,(y+.108+.42*max(0,abs(x)-.05))/.034),2)-pow(max(0,(-y-Hem+swing*(sin(x*21+1)+5*x)+.01)/.02),2))) }
#declare Narrowing = function(y) { .156-.012*Upto(-y-.30,.14) }
#declare Elbow = function(x,y) { cos(9*atan2(y+.405,x-.162)+.8+5*f_noise3d(x*14,y*14,3))*Bump(sqrt(pow(x-.162,2)+pow(y+.405,2))-.046,.034) } // folds fan out from its inside
#declare CuffEnd = function(x) { -.684+.012*(1-pow((x-.2215)/.042,2)) }
#declare AboveCuff = function(x,y) { y-CuffEnd(x)-.058 }
// Nobody's shoulder fills it: it follows the hanger, and drops from its end
#declare SlackShoulder = function(x,y) { -.126-.52*(x-.145)-11*pow(max(0,x-.152),2)-y }
#declare Arm = function(x,y) {
 min(Rounded(-Joined(-.62*max(Limb(x,y,.150,-.184,.210,-.40,.050,.043), Limb(x,y,.210,-.40,.226,-.80,.043,.040)), -.07*SlackShoulder(x,y), .0005))*.60
  +.0060*Elbow(x,y)+.0035*sin(x*330+2*sin(y*30))*Bump(AboveCuff(x,y)-.014,.020)+.003*(Crease(x*9-y*6,y*8,6)-.5), 2.2*(y-CuffEnd(x))) }
#declare JacketBody = function(x,y) { BodyOf(x,y,Narrowing(y),.015)+.0045*(Crease(x*9-y*5,y*3+x*4,2)-.6)*Bump(y+.27,.14) }
#declare WoolBody = function(x,y) { BodyOf(x,y,Narrowing(y),.005)+.0045*(Crease(x*9-y*5,y*3+x*4,5)-.6)*Bump(y+.27,.14) }
#declare Dressed = function(body,arm,y) { Joined(body,arm,.022*Upto(y+.21,.10)) }
#declare InArm = function(x,y) { Arm(abs(x),y)-JacketBody(x,y) }
// Behind them hangs their back, in the dark; one sees into the cuffs
#declare BackOf = function(x,y) {
 max(BodyOf(x,y,.158,.008), min(Arm(abs(x),max(y,-.62)), 2.2*(y+.686+.014*sqrt(max(0,1-pow((abs(x)-.2215)/.042,2)))))) }
// Long folds fall from the shoulders
#declare Fall2 = function(x,y) { .52*Crease(x*8+.5*sin(y*5+x*6),y*1.1,4)+.30*Crease(x*21+.9*sin(y*4+x*9),y*2.1,9)+.18*Crease(x*44+1.2*sin(y*7),y*3.5,3) }
#declare Hangs = function(x,y) { .088*(min(.55,Fall2(x,y))-.3)*Upto(-.21-y,.16) }
#declare Seams = function(x,y) {
 select(InArm(x,y), .50*(1-min(1,3.4*Fall2(x,y)))*Upto(-.23-y,.16),
  .30*(1-Elbow(abs(x),y))*Bump(y+.43,.07)+.75*Bump(AboveCuff(abs(x),y),.0028)+.30*(1-sin(abs(x)*330+2*sin(y*30)))*Bump(AboveCuff(abs(x),y)-.012,.012))
 +.60*Bump(InArm(x,y),.0050)*(y<-.17) }
// A sewn-on pocket: it stands out, has a shadow below and a row of stitches within its edge. D tells how far within it lies
#declare PocketStitches = function(x,y,d) { .42*Bump(d-.0050,.0012)*(sin((x+y)*760)>-.5) }
#declare PocketShade = function(x,y,cx,cy,w,h) { .75*(Patch2(x,y,cx,cy,w,h)<0)*Upto(Patch2(x,y,cx,cy-.0055,w+.0015,h)-.001,.006)+PocketStitches(x,y,Patch2(x,y,cx,cy,w,h)) }
#declare JacketNear = function(x,y) { Dressed(JacketBody(x,y),Arm(abs(x),y),y)
 +(InArm(x,y)<0)*((JacketBody(x,y)>.004)*(JacketSewn(x,y)+.0045*(Upto(Patch2(x,y,.002,-.430,.017,.278),.003)+Upto(Patch2(abs(x),y,.098,-.300,.043,.050),.003)+Upto(Patch2(abs(x),y,.098,-.262,.046,.016),.003)))
  +Hangs(x,y)*Upto(JacketBody(x,y)-.016,.010))
 +.0030*(InArm(x,y)>0)*Upto(-AboveCuff(abs(x),y),.003)*Upto(Arm(abs(x),y)-.006,.006) }
#declare JacketTone = function(x,y) { // its buttons sit on a strip that is sewn on like the pockets
 1-Seams(x,y)-(InArm(x,y)<0)*(.55*Bump(Leaf(abs(x),y)+.003,.0032)+(PocketShade(x,y,.002,-.430,.017,.278)+.75*Bump(abs(x-.002)-.0185,.0020))*(y<-.152)+PocketShade(abs(x),y,.098,-.300,.043,.050)*(y<-.278)+PocketShade(abs(x),y,.098,-.262,.046,.016)+1.2*Upto(Neck(abs(x),y)-.004,.01)*(y>-.16)
   +PocketStitches(x,y,y+.668))
 -(InArm(x,y)>0)*(PocketStitches(x,y,-AboveCuff(abs(x),y))+PocketStitches(x,y,y-CuffEnd(abs(x))))
}
// The cardigan's hem and cuffs are ribbed
#declare Ribbed = function(x,y) { select(Arm(abs(x),y)-WoolBody(x,y), Upto(-.622-y,.003), Upto(-AboveCuff(abs(x),y),.003)) }
#declare WoolNear = function(x,y) { Dressed(WoolBody(x,y),Arm(abs(x),y),y)
 +(InArm(x,y)<0)*((WoolBody(x,y)>.004)*(.0060*Upto(WoolBand(abs(x),y),.004)-.055*Upto(VNeck(abs(x),y)-.002,.004)*(y>-.30)+.0075*Upto(Patch2(abs(x),y,.088,-.535,.046,.052),.003))
  +Hangs(-x,y)*.7*Upto(-y-.20,.1)*Upto(WoolBody(x,y)-.016,.010)*(VNeck(abs(x),y)<0 | y<-.30))
 -.0040*Ribbed(x,y)*Upto(max(WoolBody(x,y),Arm(abs(x),y))-.010,.008) }
#declare WoolTone = function(x,y) {
 1-Seams(-x,y)-.6*Bump(Ribbed(x,y)-.5,.3)-(InArm(x,y)<0)*(.45*Bump(WoolBand(abs(x),y)+.002,.0032)+PocketShade(abs(x),y,.088,-.535,.046,.052)+.45*Bump(Patch2(abs(x),y,.088,-.535,.046,.052),.0025)+1.2*Upto(VNeck(abs(x),y)-.004,.01)*(y>-.30))
}
// Its stitches: V upon V; ribs stand side by side
#declare Saw = function(v) { v-floor(v) }
#declare Knit = function(x,y) { (1-.75*Bump(Saw(y/.0085+1.5*abs(Saw(x/.0105)-.5))-.5,.20))*(1-.5*Bump(abs(Saw(x/.0105)-.5)-.5,.10)) }
#declare Ribs = function(x,y) { .12+.88*pow(sin(x*pi/.0115),2) }
#declare WoolCloth = texture {
 pigment { function { min(.99,select(max(max(Ribbed(x,y)-.5,WoolBand(abs(x),y)),Patch2(abs(x),y,.088,-.495,.046,.012)), Knit(x,y), Ribs(x,y))*(.82+.3*f_noise3d(x*12,y*9,2))) }
  color_map { [.05 rgb <.085,.055,.018>] [.6 rgb <.215,.148,.052>] [1 rgb <.285,.200,.075>] } }
 finish { diffuse .36 } }
#declare JacketCloth = texture {
 pigment { function { InArm(x,y)>0 } pigment_map { [.5 BodyPlaid] [.5 BodyPlaid rotate z*5 translate <.03,.02,0>] } }
 normal { quilted .3 scale .003 } finish { diffuse .36 } }
#declare Nap = texture { // wool that was worn thin
 pigment { bozo octaves 2 scale <.08,.13,.08> color_map { [.2 rgbt <.02,.012,.01,.86>] [.48 rgbt <.2,.14,.1,1>] [.8 rgbt <.34,.25,.18,.90>] } } finish { diffuse .36 } }
#macro Garment(F, Shade, T) // finer than for the room
 union {
  object {
   Cut(F, .0026*(1+3*(Plain>0)))
   texture { T }
   texture { Nap }
   FoldShade(Shade, <-.28,-.73,0>, <.28,-.05,0>, .0016*(1+3*(Plain>0)))
  }
  object { Cut(BackOf, .0026*(1+3*(Plain>0))) scale <1,1,-.5> texture { T } texture { pigment { rgbt <.02,.012,.01,.26> } finish { diffuse .36 } } }
 }
#end
#declare TheJacket = union {
 object { Garment(JacketNear, JacketTone, JacketCloth) }
 SewnButtons(JacketNear, 5, -.20, .095, .002, .0105, <.21,.155,.09>)
 #for (S,-1,1,2) SewnButtons(JacketNear, 1, -.266, 0, .098*S, .0065, <.21,.155,.09>) SewnButtons(JacketNear, 1, -.640, 0, .208*S, .0065, <.21,.155,.09>) #end
 object { Hanger }
}
// The cardigan's neck has a knitted rim, and a facing behind it
#macro NeckAt(T) #local X = .002+.056*abs(T); #local Y = -.290+.214*abs(T); (<(X-.003)*select(T,-1,1),Y,-.0005-WoolNear((X+.006)*select(T,-1,1),Y-.0015)>) #end
#declare Inwards = function(i) { max(0,1-.0035/(.002+.0035*abs(i))) }
#declare NeckRim = union {
 sphere_sweep { linear_spline 33 #for (I,-16,16) , NeckAt(I/16), .0042 #end texture { Wool finish { diffuse .36 } } texture { Nap } }
 mesh {
  #for (I,-16,15)
   #local A = NeckAt(I/16)*<Inwards(I),1,1>; #local B = NeckAt((I+1)/16)*<Inwards(I+1),1,1>;
   triangle { A, B, A*<1,1,0>+z*.02 } triangle { B, A*<1,1,0>+z*.02, B*<1,1,0>+z*.02 }
  #end
  texture { Wool finish { diffuse .36 } } texture { pigment { rgbt <.02,.015,.01,.35> } } }
}
#declare TheCardigan = union { object { NeckRim } object { Garment(WoolNear, WoolTone, WoolCloth) } SewnButtons(WoolNear, 4, -.325, .095, .0, .0125, <.12,.055,.024>) object { Hanger } }
#macro Hung(Thing, Side, Aside) // a little askew, so that their sleeves almost touch, the cardigan turned away. Light from the left, for them alone, shows their folds
 light_group {
  object {
   Thing no_radiosity rotate z*select(Side,-2,3)*(1-Aside) rotate y*(Side*68*Aside+select(Side,4,-17)*(1-Aside))
   translate <select(Side,.316,.785)*(1-Aside)+(.56+Side*.43)*Aside,1.735,.27> transform WardrobeAt
  }
  #if (LampOn) light_source { Placed(<.56+Side*.24-3.0,2.7,-1.1>,WardrobeAt), rgb <1,.80,.54>*.98 shadowless } #end
  global_lights on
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
Hotspot("scene41_clothes2_sheet", Sweep(.551, 1.195))
HotspotGrown("scene41Symbol", object { RuneOutline transform WardrobeAt }, .02)
Hotspot("scene41Clothes1", box { JacketAt-Half, JacketAt+Half })
Hotspot("scene41Clothes2", box { CardiganAt-Half, CardiganAt+Half })
// Pushed aside, they hang edge on
#macro AtSide(X) box { Placed(<X-.19,.95,.27>, WardrobeAt), Placed(<X+.19,1.72,.27>, WardrobeAt) } #end
Hotspot("scene41Jacket", AtSide(.13))
Hotspot("scene41Cardigan", AtSide(.99))
Hotspot("scene41Luggage", box { <.10,.5,.1>, <1.05,.88,.4> transform WardrobeAt })
