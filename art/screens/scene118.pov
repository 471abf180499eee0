/* bake
scene118
scene118_coin    on scene118  Quarter=1
scene118_sign_*  on scene118  ReturnWords=1
*/
// Screen 118: the coin return.
#include "kit.inc"
#undef Sticker
#macro Sticker(N, R) // years old: brown at its rim, picked at by fingernails, and two have let go and folded over
 #local Peels = (R=.020 | R=.017); #local Fold = R*.58; #local Turn = z*select(R-.019,-52,38);
 union {
  union {
   disc { 0, z, R pigment { granite scale .012 color_map { [.2 rgb <.25,.21,.14>] [.8 rgb <.44,.40,.30>] } } }
   object { Label(N, R*3.6, R*3.6) translate <-R*1.8,-R*2.1,-.0002> clipped_by { cylinder { -z, z, R*.9 } } }
   disc {
    -z*.0005, z, R
    pigment {
     function { min(.99,.75*pow(sqrt(x*x+y*y)/R,3)*f_noise3d(x*150,y*150,R*900)+.75*max(0,f_noise3d(x*75+9,y*75,R*500)-.38)+.3*(f_noise3d(x*700,y*700,R*90)>.66)) }
     color_map { [.08 rgbt <.10,.075,.04,1>] [.55 rgbt <.10,.075,.04,.35>] [1 rgbt <.16,.13,.085,.1>] }
    }
   }
   #if (Peels) clipped_by { plane { y, Fold rotate Turn } } #end no_shadow
  }
  #if (Peels)
   union {
    disc { 0, z, R clipped_by { plane { -y, -Fold } } translate -y*Fold rotate -x*148 translate y*Fold pigment { granite scale .01 color_map { [0 rgb <.22,.20,.15>] [1 rgb <.40,.37,.30>] } } }
    disc { z*.0002, z, R clipped_by { plane { -y, -Fold } } pigment { granite scale .02 color_map { [.35 rgbt <.40,.38,.31,1>] [.7 rgbt <.40,.38,.31,.25>] } } no_shadow }
    rotate Turn
   }
  #end
 }
#end
#include "vending_room.inc"
#include "vending_near.inc"
#declare WornSteel = texture { // tarnished where no hand reaches, and ground bright where all do
 pigment { average pigment_map {
  [.7 bozo scale <.07,.0010,.07> color_map { [.2 rgb <.19,.22,.235>] [.8 rgb <.29,.33,.35>] }]
  [1.6 bozo turbulence 1 octaves 6 omega .6 scale .042 color_map { [.25 rgb <.33,.37,.39>] [.45 rgb <.22,.25,.265>] [.60 rgb <.12,.13,.13>] [.80 rgb <.060,.055,.048>] }] } }
 normal { average normal_map { [1 bumps .02 scale <.05,.0018,.05>] [1 bumps .05 scale .012] } } finish { diffuse .62 brilliance 1.5 specular 1.2 roughness .012 metallic reflection { .16 metallic } }
}
#declare Cup = Placed(CupAt, SnackAt);
View(Cup+<.15,.12,-.37>, Cup+<-.035,.012,0>, 58)
#undef Drawing
#macro Drawing(File, W, H) // dull, or from so near its words would glow, and the glow end at their picture's edge
 box { 0, <1,1,.001> pigment { image_map { png concat(File,".png") interpolate 2 once } } finish { diffuse .46 } scale <W,H,1> }
#end
Neglect(.55, .15) LightPool(Cup, .15, <1.26,1.19,1.10>, <.36,.45,.68>) Focus(.30, .60)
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
 #local Rubbed = texture { // its edges are polished by sleeves, here more and there less
  pigment { bozo turbulence .6 octaves 4 scale .013 color_map { [.40 rgbt <.40,.43,.44,1>] [.62 rgbt <.46,.50,.51,.15>] } } finish { diffuse .7 specular .8 roughness .02 metallic }
 }
 union {
  #for (S,-1,1,2)
   cylinder { <S*.0567,-.0487,-.0167>, <S*.0567,.0497,-.0167>, .0006 }
   cylinder { <-.0567,.0005+S*.0492,-.0167>, <.0567,.0005+S*.0492,-.0167>, .0006 }
   cylinder { <S*.0896,-.0775,-.0031>, <S*.0896,.0605,-.0031>, .0005 }
  #end
  cylinder { <-.0425,-.0222,-.0146>, <.0425,-.0222,-.0146>, .0008 }
  texture { Rubbed } no_shadow
 }
 // Whoever hoped for change left scratches, most of them below the opening
 union {
  object { Scores(<-.050,-.052,-.01705>, <.050,-.043,-.01705>, 20, .009, 3) }
  #for (S,-1,1,2) object { Scores(<S*.055-.003,-.036,-.01705>, <S*.055+.003,.040,-.01705>, 9, .008, 6+S) } #end
  object { Scores(<-.080,-.076,-.00315>, <.080,-.056,-.00315>, 24, .013, 9) }
  object { Scores(<-.042,-.038,-.01485>, <.042,-.026,-.01485>, 22, .008, 4) }
  finish { diffuse .55 }
 }
 // and under its roof burns a little lamp: is there something in it?
 sphere { <-.018,.0395,.034>, .0055 pigment { rgb 1 } finish { diffuse 0 emission Alight*<1.6,1.0,.45> } no_shadow }
 translate Cup }
#if (LampOn) light_source { Cup+<-.018,.030,.030>, rgb <1,.66,.34>*3.2 fade_distance .040 fade_power 2 } #end
CabinetTube()
// The window's cold light grazes the sheet from the left; a little warm light keeps the words readable
#declare LampColor = <.55,1,.96>; Gleam(Cup+<-.52,.03,-.23>, Cup+<.02,0,0>, 1.9, 44)
#declare LampColor = <.42,1,.95>; Shine(Cup+<-.42,.20,-.10>, .8, .25)
#declare LampColor = <1,.86,.66>; Gleam(Cup+<.20,.30,-.40>, Cup+y*.04, 1.0, 24)
#declare LampColor = PinkLight; Shine(Cup+<.48,.02,-.20>, .9, .35)
Hotspot("scene118Label", object { ReturnPlate transform SnackAt })
HotspotGrown("scene118Coin", object { QuarterThing transform SnackAt }, .03)
