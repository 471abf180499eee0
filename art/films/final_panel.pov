// The bomb's clock and the lever beside it. Part 0: the panel, 1 the lever.
#include "kit.inc"
#ifndef (Part) #declare Part = 0; #end
View(<0,0,-.62>, 0, 61.93)
#if (Part=0)
 object { Block(<-.6,-.4,0>, <.6,.4,.05>, .01) FinePaint(<.115,.13,.105>) }
 difference { object { Block(<-.235,-.095,-.035>, <.075,.095,.02>, .012) texture { CastIron } } box { <-.215,-.075,-1>, <.055,.075,-.012> } }
 box { <-.215,-.075,-.012>, <.055,.075,0> texture { pigment { rgb <.012,.004,.004> } finish { specular .5 roughness .01 reflection .05 } } }
 #for (I,0,3) object { Screw(.009) translate <-.223+mod(I,2)*.286,-.083+int(I/2)*.166,-.036> } #end
 #for (I,0,3) object { Screw(.011) translate <-.30+mod(I,2)*.60,-.19+int(I/2)*.38,-.002> } #end
 difference { object { Block(<.150,-.13,-.02>, <.27,.13,.02>, .01) texture { Yellow } } object { Block(<.197,-.105,-1>, <.223,.105,.03>, .004) } texture { Yellow } }
 box { <.197,-.105,-.004>, <.223,.105,0> texture { Dark } }
 object { Tubing(array[6] {<-.08,.095,-.02>,<-.07,.14,-.05>,<.03,.165,-.04>,<.09,.15,-.035>,<.12,.19,-.03>,<.14,.42,-.03>}, .0055) Plastic(<.55,.015,.01>) }
 object { Tubing(array[5] {<-.16,.095,-.02>,<-.18,.15,-.04>,<-.26,.18,-.03>,<-.33,.15,-.03>,<-.62,.17,-.03>}, .0055) Plastic(<.03,.03,.035>) }
 light_source { <-.08,0,-.12>, rgb <1,.06,.03>*.30 fade_distance .1 fade_power 2 }
#else
 union { cone { 0, .010, -z*.05, .013 texture { Polished } } sphere { -z*.065, .026 Plastic(<.5,.02,.014>) } }
#end
light_source { <.45,.55,-.55>, rgb <1,.80,.77>*.95 area_light x*.2, y*.2, 3, 3 adaptive 0 } light_source { <-.8,-.2,-1>, rgb <.07,.09,.14> }
