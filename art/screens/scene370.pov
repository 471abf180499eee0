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
// and the candle's flame has a wick, and a hot heart in a darker mantle
union {
 #local Wick = <4.12,1.632,-.03>;
 cylinder { 0, <.0009,.012,0>, .0011 pigment { rgb <.03,.018,.012> } translate Wick+<-.0068,-.001,-.0086> } // on the side of the eye
 lathe {
  cubic_spline 9, <-.004,.002>, <0,.003>, <.0058,.0062>, <.0096,.0155>, <.0088,.025>, <.0052,.038>, <.0018,.050>, <0,.056>, <-.001,.059>
  pigment { aoi pigment_map { [.55 rgb <.42,.24,.10>] [.82 gradient y color_map { [.10 rgb <.26,.22,.34>] [.34 rgb <.8,.75,.6>] [.6 rgb 1] } scale .056] } }
  finish { diffuse 0 emission <2.6,1.5,.5>*LampOn } translate Wick
 }
 no_shadow no_radiosity transform CornerAt
}
AirGlow(Placed(<4.12,1.66,-.03>, CornerAt), .07, <1,.55,.2>*.25)
#if (LampOn) light_source { Placed(<4.10,1.692,-.15>, CornerAt), rgb <1,.56,.22>*1.1 shadowless fade_distance .28 fade_power 2 } #end
