/* bake
scene135_swallow  item 240x360
*/
// What hangs in the lift's car: a swallow of folded paper, by a thread from the frame's upper edge.
#include "functions.inc"
#include "forms.inc"
#macro Fold(A, B, C, Shade) triangle { A, B, C pigment { rgb <.90,.87,.76>*Shade } finish { diffuse .8 emission .08 } } #end
#declare Item_scene135_swallow = union {
 cylinder { <.02,.03,0>, <0,.45,0>, .0014 pigment { rgb .35 } }
 union { // seen from below: two long wings, a forked tail
  Fold(<.018,.03,0>, <.065,.014,0>, <.158,.112,-.03>, 1) Fold(<.018,.03,0>, <.040,.022,.001>, <.158,.112,.02>, .72)
  Fold(<.018,.03,0>, <-.01,.002,0>, <-.152,.055,-.03>, .92) Fold(<.018,.03,0>, <.006,.016,.001>, <-.152,.055,.02>, .66)
  Fold(<.12,0,0>, <.018,.032,0>, <-.05,-.018,0>, .84) Fold(<.12,0,0>, <-.05,-.018,0>, <.02,-.028,0>, .5)
  Fold(<-.03,-.006,0>, <-.05,-.024,0>, <-.145,-.022,0>, .9) Fold(<-.03,-.012,0>, <-.045,-.026,0>, <-.130,-.085,0>, .62) }
 box { <-.2,-.15,.2>, <.2,.45,.201> no_shadow pigment { rgbt 1 } finish { diffuse 0 } } };
#declare Turn_scene135_swallow = 0*x;
