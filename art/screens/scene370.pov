/* bake
scene370                twin
scene370_chemposter_*   on scene370  Written=1
*/
// Screen 370: the chemists' poster: what six chemicals have in common with the buttons of the pipe shut-off.
#include "great_lab_feast.inc"
View(Placed(<3.02,1.70,-1.40>, CornerAt), Placed(<3.33,1.69,0>, CornerAt), 62)
Neglect(.2, .5) LightPool(Placed(<3.25,1.75,0>, CornerAt), .75, <.9,.95,1.05>, <.5,.56,.68>)
Feast()
// From near by it is a printed sheet: the marks stand on its paper, and the pipe along its top has flanges and a wheel
union { box { <0,0,-.003>, <PosterSize.x,PosterSize.y,-.001> pigment { rgb <.74,.735,.68> } finish { diffuse .85 } }
 object { Drawing("paper_wear.svg", PosterSize.x, PosterSize.y) scale <1,1,.01> translate -z*.0034 }
 object { PosterThing clipped_by { box { <0,0,-1>, <PosterSize.x,.61,-.00085> } } translate -z*.004 }
 union { difference { box { <.05,.626,-.004>, <.97,.644,-.0038> } box { <0,.629,-1>, <1,.641,1> } } #for (I,0,4) box { <.05+I*.2275,.619,-.004>, <.06+I*.2275,.651,-.0038> } #end
  difference { cylinder { -z*.0044, -z*.0042, .021 } cylinder { -z, z, .016 } translate <.51,.635,0> } #for (I,0,2) box { <-.018,-.002,-.0044>, <.018,.002,-.0042> rotate z*I*60 translate <.51,.635,0> } #end pigment { rgb <.10,.13,.14> } }
 no_shadow transform NearPosterAt transform CornerAt }
