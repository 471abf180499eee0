// A window of the train from inside. On the seat lie a mask that nobody needs any more, and the cap and the glasses of somebody who sits near.
#include "kit.inc"
#include "waste_things.inc"
View(<.04,1.58,-2.05>, <0,.96,0>, 61.93)
difference {
 union {
  object { Block(<-2,.2,0>, <2,2.4,.06>, .01) Varnished(<.30,.155,.07>) }
  object { Block(<-.72,.86,-.03>, <.72,1.78,.03>, .03) Varnished(<.17,.08,.035>) }
 }
 object { Block(<-.64,.94,-1>, <.64,1.70,1>, .07) texture { Dark } }
}
object { Block(<-.70,.90,-.10>, <.70,.925,.02>, .008) texture { Brass } } cylinder { <-.95,1.83,-.05>, <.95,1.83,-.05>, .011 texture { Brass } }
#for (S,-1,1,2)
 mesh {
  #for (I,0,39)
   #for (J,0,11)
    #local P = array[4];
    #for (K,0,3)
     #local U = (I+mod(K,2))/40; #local V = (J+int(K/2))/12;
     #local P[K] = <S*(.64+.27*U+.05*V*(1-U)),1.82-.98*V,-.06+.028*sin(U*30+V)>;
    #end
    triangle { P[0], P[1], P[2] }
    triangle { P[1], P[3], P[2] }
   #end
  #end
  texture { pigment { rgb <.30,.075,.055> } normal { bumps .2 scale .01 } finish { diffuse .9 } }
 }
#end
#for (I,-3,2)
 object { SoftBox(<I*.62+.002,.30,-1.0>, <I*.62+.618,.60,-.05>, .07, .020, I+4) Velvet(<.035,.115,.10>) }
 object { SoftBox(<I*.62+.002,.5,-.13>, <I*.62+.618,.84,0>, .05, .012, I+9) Velvet(<.032,.105,.092>) }
#end
// the mask, on the suit that belongs to it
object { WasteHeap(.50, .36, .12, 3) WasteCloth(WasteYellow) rotate y*14 translate <-.34,.57,-.40> }
object { WasteMask rotate <48,-12,0> scale 1.15 translate <-.36,.77,-.46> }
// the cap and the round glasses
union {
 union {
  object { Drum(.098, .045, .012) }
  lathe { cubic_spline 6, <-.1,.10>, <0,.10>, <.10,.095>, <.125,.075>, <.100,.045>, <.09,.03> }
  Felted(<.035,.05,.075>)
 }
 torus { .099,.004 translate y*.03 texture { Brass } }
 intersection {
  cylinder { 0, y*.007, .135 translate -z*.035 }
  plane { z, -.045 }
  texture { pigment { rgb .012 } finish { specular .8 roughness .02 } } rotate x*-9
 } rotate y*-24 scale 1.2 translate <.24,.605,-.36>
 }
union {
 #for (S,-1,1,2)
  torus { .024,.0022 rotate x*90 translate x*S*.031 }
  cylinder { <S*.055,0,0>, <S*.058,-.004,.09>, .0016 }
 #end
 cylinder { -x*.008, x*.008, .0016 }
 texture { Brass } rotate x*20 rotate y*-20 scale 1.5 translate <.50,.645,-.48>
}
light_source { <-1.1,4.1,2.5>, rgb <1,.52,.27>*1.9 area_light x*.3, y*.3, 3, 3 adaptive 0 jitter } // the sun, through the window
light_source { <.8,2.2,-2.2>, rgb <1,.62,.36>*.42 }
light_source { <-1.5,1,-2.5>, rgb <.07,.09,.15> shadowless }
