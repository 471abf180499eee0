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
 object { PosterPipe }
 no_shadow transform NearPosterAt transform CornerAt }
// The feast went on here: a candle in a bottle, and the last of the cake
#declare LedgeAt = transform { translate <0,1.322,-.03> transform CornerAt }
union {
 object { AnyBottle(4) translate x*4.12 }
 union {
  cone { 0, .011, y*.085, .010 }
  #for (I,0,3) sphere { 0, 1 scale <.005,.022+.008*sin(I*2),.005> translate <.012,.0,0> rotate y*I*80 } #end
  pigment { rgb <.62,.55,.40> }
  finish { emission <.28,.15,.05>*LampOn } translate <4.12,.225,0>
 }
 sphere { 0, .008 scale <1,2.6,1> translate <4.12,.335,0> pigment { rgb 1 } finish { diffuse 0 emission <2.6,1.5,.5>*LampOn } no_shadow no_radiosity }
 object { AnyBottle(0) rotate y*40 translate <2.57,0,.012> } object { FeastPlate scale .78 translate <3.02,0,-.005> }
 intersection {
  cylinder { 0, y*.034, .062 }
  plane { z, 0 }
  plane { -z, 0 rotate y*38 }
  pigment {
   gradient y
   color_map {
    [.35 rgb <.40,.24,.10>] [.35 rgb <.66,.60,.50>] [.5 rgb <.66,.60,.50>] [.5 rgb <.34,.19,.08>] [.86 rgb <.34,.19,.08>] [.86 rgb <.68,.62,.54>]
   } scale .034
  }
  normal { granite .2 scale .02 } rotate y*70 translate <3.01,.008,.02>
 }
 transform LedgeAt }
#if (LampOn) light_source { Placed(<4.10,.37,-.12>, LedgeAt), rgb <1,.56,.22>*1.1 shadowless fade_distance .28 fade_power 2 } #end
