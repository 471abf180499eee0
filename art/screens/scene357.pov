/* bake
scene357                   Lid=-1
scene357_hammer            on scene357  Hammer=1
scene357_lid_open          on scene357  Lid=1
scene357_lid_anim_sheet    on scene357  sprite 9 500x476  Lid=0..1
scene357_ladle_anim_sheet  on scene357_lid_open  sprite 14 270x384  Ladle=0..1
*/
// Screen 357: the vat of liquid nitrogen, and a ladle that dips into it.
#include "cold_cellar.inc"
#include "soft.inc"
View(VatAt+<-.12,1.75,-2.05>, VatAt+<.03,.95,0>, 64)
// From near by the lid has a hinge, a seal and a plug of dark cork, and falls back far enough to stay in view.
#declare Lifted = Lid; #declare Lid = -1;
// A drift round the snowman, trodden by small feet
#declare SnowSkirts = union { #local N = 34; #local M = 72; #local P = array[N+1][M+1];
 #for (J,0,N) #for (I,0,M) #local A = mod(I,M)*2*pi/M; #local R = J/N; #local Q = <1.02*R*cos(A),0,.72*R*sin(A)>;
   #local P[J][I] = Q+y*(.125*pow(1-R*R,1.6)*(.55+.9*f_noise3d(Q.x*5,1,Q.z*5))+.018*f_noise3d(Q.x*24,2,Q.z*24)*(1-R)-.004*R); #end #end
 object { Net(P, N, M) translate SnowmanAt } #for (I,0,4) sphere { y*.05, .062 translate SnowmanAt+<.62+.13*mod(I,3)+.06*(I>2),.03+.09*(I>2),-.28-.04*mod(I,2)> } #end // balls that nobody threw
 pigment { granite scale .12 color_map { [.1 rgb <.44,.56,.66>] [.7 rgb <.60,.71,.80>] } } normal { average normal_map { [1 granite .5 scale .05] [1 bumps .5 scale .012] } } finish { diffuse .9 } }
ColdCellar() ColdLamps()
LightPool(VatAt+y*.9, .8, <.80,.82,.86>, <.78,.86,.98>)
union { #for (S,-1,1,2) Block(<S*.085-.03,-.16,-.045>, <S*.085+.03,.03,.03>, .012) #end cylinder { -x*.135, x*.135, .016 } FinePaint(<.035,.055,.075>) translate VatAt+VatHinge }
#if (Lifted>=0) union { object { VatLid(0) translate -VatHinge }
 union { cylinder { -y*.002, y*.001, VatNeck+.062 FinePaint(<.17,.075,.012>) } torus { VatNeck+.012,.014 Matt(<.010,.012,.016>) }
  cylinder { -y*.053, 0, VatNeck-.017 pigment { granite scale .12 color_map { [0 rgb <.10,.055,.025>] [.7 rgb <.035,.02,.012>] } } }
  union { cylinder { -y*.058, 0, .06 } #for (I,0,7) sphere { <.235,-.052,0>, .016 rotate y*I*45 } #end Matt(<.13,.16,.19>) }
  Block(<-.05,-.062,.24>, <.05,-.03,VatNeck+.02>, .006) Block(<-.052,-.032,VatNeck-.01>, <.052,.02,VatNeck+.115>, .008) Matt(<.025,.038,.052>) translate -z*VatHinge.z }
 rotate x*122*Lifted translate VatAt+VatHinge } #end
HotspotArea("scene357_lid_anim_sheet", VatAt+<-.46,VatH-.12,-.05>, VatAt+<.46,VatH+.80,-.04>)
HotspotArea("scene357_ladle_anim_sheet", VatAt+<-.22,VatH-.2,-.03>, VatAt+<.40,VatH+.75,-.02>)
HotspotGrown("scene357LN", object { VatLid(0) translate VatAt }, .02)
HotspotArea("scene357LNBarrel", VatAt+<-.26,.58,-VatR-.02>, VatAt+<.26,.87,-VatR-.01>)
HotspotGrown("scene357Hammer", object { HammerThing }, .02)
