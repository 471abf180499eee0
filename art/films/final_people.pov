// Those who were held, at the bomb. Who: 1 Anselm, 2 Yusra. Pose: 0 at work, 1 he has seen us, she looks at him; 2 he stands and shows how small we were,
// 3 how tall we are, 4 his hand on his heart.
#include "kit.inc"
#include "echo.inc"
#include "film_people.inc"
#ifndef (Who) #declare Who = 1; #end
#ifndef (Pose) #declare Pose = 0; #end
View(<0,1.25,3.75>, <0,1.22,6.5>, 61.93)
#macro Anselm(Pose)
 EchoStands() HandsHang() #declare Turned = 34; #declare Gaze = <.05,-.06,-1>;
 #declare Hips = <.03,.93,0>; #declare Chest = <.0,1.40,-.02>; #declare HeadAt = <-.005,1.615,-.065>; // his weight is on one leg
 #switch (Pose)
  #case (0)
  EchoBends(.50)
  #declare Turned = 62;
  #declare HandL = Chest+<-.14,-.30,-.40>;
  #declare HandR = Chest+<.06,-.36,-.42>;
  #declare AlongL = <.2,-.4,-1>;
  #declare AlongR = <-.2,-.4,-1>;
  #declare PalmL = -y;
  #declare PalmR = -y;
  #break
  #case (1)
  EchoBends(.26)
  #declare Turned = 42;
  #declare HandL = Chest+<-.12,-.34,-.38>;
  #declare HandR = Chest+<.18,-.46,-.20>;
  #declare Gaze = <.52,.02,-1>;
  #break
  #case (2) #declare HandL = <-.40,1.00,-.26>; #declare AlongL = <-.55,.02,-.8>; #declare PalmL = -y; #declare Gaze = <-.34,-.30,-1>; #break
  #case (3) #declare HandL = <-.41,1.72,-.16>; #declare AlongL = <-.75,.06,-.6>; #declare PalmL = -y; #declare Gaze = <-.20,.08,-1>; #break
  #case (4)
  #declare HandR = <.045,1.27,-.165>;
  #declare AlongR = <-1,.34,-.12>;
  #declare PalmR = z;
  #declare Gaze = <-.12,-.26,-1>;
  #declare HeadAt = HeadAt-z*.02;
  #break
 #end
#end
#macro Yusra(Pose)
 EchoKneels()
 HandsHang()
 #declare Turned = -50;
 #declare HandR = <.24,.92,-.44>;
 #declare HandL = <-.06,.84,-.44>;
 #declare Gaze = <0,-.5,-1>;
 #declare AlongR = <0,.2,-1>;
 #declare AlongL = <.2,0,-1>;
 #declare PalmL = -y;
 #declare PalmR = -x;
 #if (Pose>0) #declare Turned = -32; #declare HandR = <.20,.66,-.34>; #declare AlongR = <-.2,-.3,-1>; #declare PalmR = -y; #declare Gaze = <.66,.36,-.83>; #end
#end
#local K = min(3, int(Pose));
#if (Who=1) Anselm(K) #local Was = Joints() Anselm(K+1) #else Yusra(K) #local Was = Joints() Yusra(K+1) #end
ShadeMoves(Was, Pose-K)
#declare Places = array[2] { <.74,0,6.15>, <-.74,0,6.05> };
#for (S,-1,1,2) light_source { <S*.17,.06,1>*99, rgb <1,.80,.62>*22 parallel point_at 0 } #end // lower than ShadeLight: hands that lie flat stay dark
light_source { <0,.40,1>*99, rgb <1,.80,.62>*4 parallel point_at 0 }
#declare ShadeCloth = ShadeStuff(Chosen(array[2] {<.058,.063,.088>,<.078,.048,.052>}, Who-1), .08)
#declare ShadeSkin = ShadeStuff(select(Who-2, .045, .012), 0) // in full shade; his hands tell something, so their rims are seen
#declare ShadeScarf = ShadeStuff(<.52,.052,.028>, .3)
#declare ShadeHeads[0] = object { ShadeHeads[0] clipped_by { cylinder { -y, y, 1 scale <.086,1,.122> translate z*.014 } } ShadeStuff(.012, 0) } // hair lies flat under a cap
light_source { <-1.2,1.6,2>, rgb <1,.72,.62>*.06 shadowless } // a breath of colour
// Glasses whose rims glint where light meets them
#macro Spectacles()
 #local F = vnormalize(Gaze); #local Across = vnormalize(vcross(y,F)); #local Crown = vcross(F,Across);
 union {
  #for (S,-1,1,2)
   torus { .0225, .0014 rotate x*90 translate x*S*.031 }
   cylinder { <S*.0535,.004,0>, <S*.074,.002,-.085>, .0012 }
  #end
  sphere_sweep { cubic_spline 5, <-.02,0,0>, .0013, <-.0095,.004,0>, .0013, <0,.008,.002>, .0013, <.0095,.004,0>, .0013, <.02,0,0>, .0013 }
  pigment { rgb <.30,.19,.08> } finish { emission .5 diffuse .6 specular 1.6 roughness .03 metallic } no_shadow
  translate <0,.004,.103>
  matrix <Across.x,Across.y,Across.z, Crown.x,Crown.y,Crown.z, F.x,F.y,F.z, HeadAt.x,HeadAt.y,HeadAt.z>
  rotate y*Turned
 }
#end
union { object { Shade(Who) } #if (Who=1) Spectacles() #end translate Places[Who-1] }
