// In the car: the radio, behind it the windscreen (nothing there: the night stands further away). Lit: its dial glows.
#include "functions.inc"
#include "kit.inc"
#ifndef (Lit) #declare Lit = 1; #end
View(<0,0,0>, <0,-.04,1>, 61.93)
#declare Leather = texture { pigment { rgb <.03,.028,.027> } normal { granite .25 scale .02 } finish { specular .25 roughness .06 } }
object { Block(<-1.4,-.075,.62>, <1.4,-.03,1.5>, .025) texture { Leather } }                // the ledge below the glass
object { Block(<-1.4,-.6,.665>, <1.4,-.06,1>, .02) texture { Leather } }                     // the board
object { Block(<-.165,-.275,.645>, <.165,-.092,.70>, .008) Plastic(<.045,.043,.042>) }       // the radio's case
object { Block(<-.118,-.168,.640>, <.118,-.112,.66>, .003) texture { Polished } }
box {
 <-.112,-.163,.6385>, <.112,-.117,.65>
 pigment {
  gradient x
  color_map { [0 rgb <.9,.40,.10>*.55] [.5 rgb <1,.52,.16>] [1 rgb <.9,.40,.10>*.55] } scale .224 translate -x*.112
 }
 finish { diffuse .12 emission .75*Lit }
}
#for (I,0,28) box { <-.1+I*.00714-.0006,-.160,.6378>, <-.1+I*.00714+.0006,-.160+select(mod(I,4),.008,.016,.008),.639> pigment { rgb <.05,.015,.005> } } #end
box { <-.104,-.139,.6378>, <.104,-.1384,.639> pigment { rgb <.05,.015,.005> } }
#for (S,-1,1,2)
 union {
  cylinder { <0,0,0>, <0,0,-.022>, .017 texture { Polished } }
  cylinder { <0,0,-.022>, <0,0,-.024>, .013 texture { Dark } }
  box { <-.001,.004,-.025>, <.001,.015,-.02> pigment { rgb .6 } } rotate z*35*S translate <S*.142,-.14,.645>
 }
#end
#for (I,0,4) object { Block(<-.115+I*.047,-.215,.632>, <-.115+I*.047+.040,-.193,.65>, .003) Plastic(<.10,.095,.088>) } #end
#for (S,-1,1,2)
 union {
  object { Block(<-.11,-.17,.65>, <.11,-.09,.68>, .008) Plastic(<.04,.04,.04>) }
  #for (I,0,5) object { Block(<-.1,-.163+I*.0125,.644>, <.1,-.159+I*.0125,.66>, .001) Plastic(<.06,.06,.06>) } #end
  translate x*S*.34
 }
#end
object { Drawing("intro_photo.svg", .066, .0825) rotate x*14 rotate z*4 translate <.215,-.062,.628> } // somebody is remembered
// the steering wheel's rim
torus { .185, .0135 rotate x*68 translate <-.40,-.16,.50> texture { Leather } }
cylinder { <-.56,-.17,.5>, <-.24,-.17,.5>, .011 texture { Leather } }
#if (Lit) light_source { <0,-.13,.56>, rgb <1,.5,.17>*.32 fade_distance .12 fade_power 2 area_light x*.16, y*.01, 4, 1 adaptive 0 } #end
light_source { <.1,.7,1.5>, rgb <.42,.46,.55>*.32 } light_source { <.6,.3,-.5>, rgb <.05,.07,.11>*.6 shadowless } // snow in the headlamps gives a little back
