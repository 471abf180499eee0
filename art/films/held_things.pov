// Things whose fall took years. Thing: 0 cup, 1 chair, 2 suitcase, 3 boots, 4 lamp, 5 a book, 6 a child's train.
#include "kit.inc"
#include "luggage.inc"
#include "items/household.inc"
#ifndef (Thing) #declare Thing = 0; #end
View(<0,0,-1>, 0, 61.93)
union {
 #switch (Thing)
  #case (0)
   union { difference { cylinder { 0, y*.09, .042 } cylinder { y*.007, y, .037 } } torus { .026,.0055 rotate x*90 translate <.052,.047,0> } Enamelled(<.50,.47,.38>) }
   blob { // its coffee
    threshold .4
    sphere { <0,.09,0>, .045, 1 } sphere { <-.02,.125,0>, .035, 1 } sphere { <-.05,.155,.01>, .028, 1 } sphere { <-.085,.165,0>, .02, 1 } sphere { <-.02,.175,0>, .014, 1 }
    pigment { rgb <.07,.03,.012> } finish { specular 1 roughness .004 reflection .1 }
   }
   translate -y*.06 scale 2.6 rotate <-14,0,38>
  #break
  #case (1) object { AnyChair(<.22,.09,.05>, 0) translate <-.21,-.45,-.21> rotate <24,38,-33> scale .62 } #break
  #case (2) object { Suitcase(.5,.36,.16, <.11,.045,.025>) translate <-.25,-.18,-.08> rotate <-20,28,26> scale 1.05 } #break
  #case (3) object { Item_boots translate -y*.15 rotate <30,40,-50> scale 1.3 } #break
  #case (4) object { TableLamp(1, 0) translate -y*.2 rotate <20,30,62> scale 1.3 } #break
  #case (5)
   #for (I,-5,5) object { Block(<0,-.12,-.0015>, <.17,.12,.0015>, .0008) pigment { rgb <.62,.57,.46> } rotate y*(90+I*15) } #end
   #for (S,-1,1,2) object { Block(<0,-.125,-.003>, <.178,.125,.003>, .002) Hide(<.16,.035,.03>) rotate y*(90+S*88) } #end
   rotate <-30,25,40> scale 1.5
  #break
  #case (6)
   object { Block(<-.16,0,-.05>, <.16,.035,.05>, .006) Plastic(<.05,.16,.20>) }
   cylinder { <-.14,.078,0>, <.05,.078,0>, .042 Plastic(<.5,.05,.03>) }
   object { Block(<.05,.035,-.05>, <.15,.16,.05>, .006) Plastic(<.5,.05,.03>) }
   object { Block(<.04,.16,-.06>, <.165,.175,.06>, .005) Plastic(<.05,.16,.20>) }
   cylinder { <-.1,.11,0>, <-.1,.165,0>, .015 Plastic(<.5,.32,.05>) }
   #for (I,0,2) #for (S,-1,1,2) cylinder { <-.11+I*.11,0,S*.05>, <-.11+I*.11,0,S*.064>, .032 Plastic(<.5,.32,.05>) } #end #end
   translate -y*.07 rotate <-12,32,22> scale 1.35
  #break
 #end
}
light_source { <-.8,.7,.9>, rgb <1,.82,.80>*2.6 } light_source { <1.2,.4,.5>, rgb <1,.80,.78>*1.3 } light_source { <.5,1.2,-2>, rgb <.16,.19,.25> }
