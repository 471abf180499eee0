/* bake
scene158
*/
// Screen 158: bay 3.
#include "bays_near.inc"
#include "mains_near.inc"
View(BayAt[3]+<2.2,1.55,-.7>, BayAt[3]+<1.05,.23,2.4>, 62)
Bays() BayPool(3) NeckArm(3)
union { // the lunch box was never emptied
 box { <.272,.089,-.058>, <.488,.0905,.058> Matt(<.05,.05,.045>) }
 union {
  #for (S,-1,1,2) Block(<.26,.075,S*.064-.006>, <.50,.112,S*.064+.006>, .004) Block(<.38+S*.114-.006,.075,-.07>, <.38+S*.114+.006,.112,.07>, .004) #end
  Enamelled(<.30,.33,.30>)
 }
 #for (I,0,1)
  union {
   #for (K,0,2)
    prism {
     linear_spline K*.013, K*.013+.012, 4, <-.050,-.040>, <.050,-.040>, <-.050,.045>, <-.050,-.040>
     #if (K=1) Matt(<.42,.10,.045>) scale <1.06,1,1.06> #else Matt(<.46,.30,.13>) #end
    }
   #end
   rotate y*I*180 translate <.335+.012*I,.092+.004*I,.004*I>
  }
 #end
 sphere { <.445,.118,.004>, .034 Varnished(<.34,.05,.025>) } cylinder { <.445,.145,.004>, <.450,.168,.006>, .003 Matt(<.08,.05,.02>) }
 #for (S,-1,1,2) object { Block(<.38+S*.065-.012,.055,-.078>, <.38+S*.065+.012,.100,-.068>, .003) texture { Chrome } } #end
 scale 1.2 translate BayAt[3]+<.16,0,3.3>
}
#if (LampOn) // the lamp burns before the pipe, and warms it, the ledge and the wall
 light_source {
  NeckLampAt(3)+<0,.05,-.62>, rgb <1,.70,.40>*2.6 shadowless spotlight point_at NeckLampAt(3)+<0,-.42,.55> radius 8 falloff 48 fade_distance .8 fade_power 2
 }
#end
#if (LampOn) // else the flange's shadow looks like a gap in the pipe
 light_source {
  <-2.6,1.5,3.9>, rgb <.40,.52,.62> shadowless spotlight point_at <-1.78,.80,5.2> radius 5 falloff 17
 }
#end
