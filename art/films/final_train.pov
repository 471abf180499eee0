// The front of the train that did not come: warm windows, two lamps, two buffers. Nobody drives it.
#include "kit.inc"
View(<0,1.9,-9>, <0,1.9,0>, 61.93)
#declare Green = FinePaint(<.035,.115,.105>) #declare Cream = FinePaint(<.46,.38,.23>)
difference {
 union {
  object { Block(<-1.34,.75,0>, <1.34,2.0,6>, .16) texture { Green } }
  object { Block(<-1.34,1.9,0>, <1.34,3.3,6>, .22) texture { Cream } }
  object { Block(<-1.2,3.1,.1>, <1.2,3.5,6>, .18) texture { Green } }
 }
 #for (S,-1,1,2) object { Block(<S*.64-.46,2.05,-1>, <S*.64+.46,2.86,.3>, .07) texture { Dark } } #end }
#for (S,-1,1,2)
 box {
  <S*.64-.47,2.04,.20>, <S*.64+.47,2.87,.22>
  pigment { gradient y color_map { [0 rgb <1,.62,.26>*.55] [1 rgb <1,.74,.42>*1.15] } scale .83 translate y*2.04 }
  finish { diffuse 0 emission 1 }
 }
 union {
  cylinder { -z*.10, z*.1, .19 texture { Brass } }
  sphere { 0, .165 scale <1,1,.4> pigment { rgb 1 } finish { diffuse 0 emission <2.4,1.9,1.2> } translate -z*.09 }
  translate <S*.88,1.42,0>
 }
 union {
  cylinder { <0,0,-.5>, <0,0,.3>, .075 texture { Polished } }
  cylinder { -z*.56, -z*.49, .23 }
  sphere { 0, .23 scale <1,1,.18> translate -z*.55 }
  Painted(<.22,.22,.21>) translate <S*.87,1.06,0>
 }
 union { // a wheel: its tread on the rail, its flange inside
  cylinder { <S*.68,.42,.46>, <S*.79,.42,.46>, .42 }
  cylinder { <S*.65,.42,.46>, <S*.68,.42,.46>, .45 }
  texture { Polished }
 }
 #end
object { Block(<-1.36,1.93,-.03>, <1.36,1.99,.05>, .01) texture { Brass } } object { Block(<-1.2,.5,-.1>, <1.2,.8,.3>, .03) texture { CastIron } }
box { <-1.12,.06,.5>, <1.12,.8,6> pigment { rgb .003 } finish { diffuse 0 } } // no light comes through below it
object { Drawing("swallow.svg", .62, .39) translate <-.31,1.42,-.012> }
light_source { <.4,5,-7>, rgb <1,.80,.55>*.75 } light_source { <0,-.4,-5>, rgb <.5,.10,.05>*.12 }
