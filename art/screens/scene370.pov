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
 object { Drawing("paper_wear.svg", PosterSize.x, PosterSize.y) scale <1,1,.01> translate -z*.0050 } // the ink is as worn as its paper
 object { PosterThing clipped_by { box { <0,0,-1>, <PosterSize.x,.61,-.00085> } } translate -z*.004 }
 object { PosterPipe } object { SecondYellow translate -z*.004 }
 no_shadow transform NearPosterAt transform CornerAt }
#if (LampOn) light_source { Placed(<4.10,1.692,-.15>, CornerAt), rgb <1,.56,.22>*1.1 shadowless fade_distance .28 fade_power 2 } #end
