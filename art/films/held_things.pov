// Things whose fall took years. Thing: 0 cup, 1 chair, 2 suitcase, 3 boots, 4 lamp, 5 a book, 6 an apple, 7 a child's train, 8 a flask.
// Landed: they stand upright. Lit: the lamp burns.
#include "kit.inc"
#include "luggage.inc"
#include "items/household.inc"
#ifndef (Thing) #declare Thing = 0; #end
#ifndef (Landed) #declare Landed = 0; #end
#ifndef (Lit) #declare Lit = 0; #end
#macro Tumbling(A) #if (Landed) rotate <-6,A.y,0> #else rotate A #end #end
View(<0,0,-1>, 0, 61.93)
union {
 #switch (Thing)
  #case (0)
  union {
   difference { cylinder { 0, y*.09, .042 } cylinder { y*.007, y, .037 } }
   torus { .026,.0055 rotate x*90 translate <.052,.047,0> }
   Enamelled(<.50,.47,.38>)
  }
   #if (!Landed)
    blob {
     threshold .4
     sphere { <0,.09,0>, .045, 1 }
     sphere { <-.02,.125,0>, .035, 1 }
     sphere { <-.05,.155,.01>, .028, 1 }
     sphere { <-.085,.165,0>, .02, 1 }
     sphere { <-.02,.175,0>, .014, 1 }
     pigment { rgb <.07,.03,.012> }
     finish { specular 1 roughness .004 reflection .1 }
    }
   #end translate -y*.06 scale 2.6
   Tumbling(<-14,0,38>)
   #break
  #case (1) object { AnyChair(<.22,.09,.05>, 0) translate <-.21,-.45,-.21> Tumbling(<24,38,-33>) scale .62 } #break
  #case (2) object { Suitcase(.5,.36,.16, <.11,.045,.025>) translate <-.25,-.18,-.08> Tumbling(<-20,28,26>) scale 1.05 } #break
  #case (3) object { Item_boots translate -y*.15 Tumbling(<30,40,-50>) scale 1.3 } #break
  #case (4) object { TableLamp(1, .5*Lit) translate -y*.2 Tumbling(<20,30,62>) scale 1.3 } #break
  #case (5)
  union {
   #for (I,-5,5)
    object { Block(<0,-.12,-.0015>, <.17,.12,.0015>, .0008) pigment { rgb <.62,.57,.46> } rotate y*(90+I*15) }
   #end
   #for (S,-1,1,2)
    object { Block(<0,-.125,-.003>, <.178,.125,.003>, .002) Hide(<.16,.035,.03>) rotate y*(90+S*88) }
   #end
   Tumbling(<-30,25,40>) scale 1.5
  }
  #break
  #case (6)
  union {
   lathe {
    cubic_spline 9, <-.02,.06>, <0,.058>, <.02,.072>, <.055,.062>, <.072,.02>, <.055,-.04>, <.02,-.062>, <0,-.054>,
     <-.02,-.06>
    pigment { bozo turbulence .4 scale <.03,.2,.03> color_map { [0 rgb <.5,.03,.02>] [1 rgb <.55,.16,.04>] } }
    finish { specular .7 roughness .02 }
   }
   cylinder { y*.055, <.012,.1,0>, .004 texture { Wood } }
   Tumbling(<-20,0,30>) scale 2.4
  }
  #break
  #case (7)
  union {
   object { Block(<-.16,0,-.05>, <.16,.035,.05>, .006) Plastic(<.05,.16,.20>) }
   cylinder { <-.14,.078,0>, <.05,.078,0>, .042 Plastic(<.5,.05,.03>) }
   object { Block(<.05,.035,-.05>, <.15,.16,.05>, .006) Plastic(<.5,.05,.03>) }
   object { Block(<.04,.16,-.06>, <.165,.175,.06>, .005) Plastic(<.05,.16,.20>) }
    cylinder { <-.1,.11,0>, <-.1,.165,0>, .015 Plastic(<.5,.32,.05>) }
    #for (I,0,2)
     #for (S,-1,1,2) cylinder { <-.11+I*.11,0,S*.05>, <-.11+I*.11,0,S*.064>, .032 Plastic(<.5,.32,.05>) } #end
    #end translate -y*.07
    Tumbling(<-12,32,22>) scale 1.35
    }
    #break
  #case (8)
  union {
   lathe {
    cubic_spline 8, <-.1,-.08>, <0,-.08>, <.06,-.076>, <.072,-.05>, <.018,.03>, <.016,.09>, <.02,.095>, <.02,.1>
    Plastic(<.34,.05,.035>)
   }
   Tumbling(<20,0,-44>) scale 2.4
  }
  #break
 #end }
#if (Landed) light_source { <-.2,2.4,-.2>, rgb <1,.78,.52>*1.5 } light_source { <.5,.4,-2>, rgb <1,.8,.6>*.25 }
#else light_source { <-.8,.7,.9>, rgb <1,.82,.80>*2.6 } light_source { <1.2,.4,.5>, rgb <1,.80,.78>*1.3 } #end
light_source { <.5,1.2,-2>, rgb <.16,.19,.25> } 
