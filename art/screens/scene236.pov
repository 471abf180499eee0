/* bake
scene236
scene236_hose         on scene236  Hose=1
scene236_redbox_open  on scene236  RedBox=1
scene236_slides       on scene236_redbox_open  Slides=1
scene236_light1       on scene236  lamp tube *.5
*/
// Screen 236: the shelf with the red box (237), and the bench with the oscilloscope (238).
#include "engineering.inc"
#include "red_box_near.inc"
View(<.72,1.62,2.28>, <1.98,1.06,4.12>, 63)
Neglect(.6, .7) LightPool(Placed(<.3,0,0>, BoxAt), 1.1, <1.25,1.1,.9>, <.80,.72,.64>) AirGlow(ScopeBulb, .18, Warm*.12)
#macro BoxSlides() // higher than they lie, or the box's rim would hide them
 #for (I,0,1)
  object { #if (I) Item_slide4 #else Item_slide3 #end scale 1.9 rotate x*86 rotate y*(2-5*I) translate <.17,.077-.006*I,.062+.108*I> transform BoxAt }
 #end
#end
EngineeringRoom()
object { LensApart } union { object { LampSocket translate -x*.07 } /* clear of the lamp */ object { SolderingMat } translate y*BenchY transform ScopeBenchAt }
#declare LampColor = <1,.78,.50>; Gleam(<.9,2.3,2.9>, Placed(<.17,0,.1>, BoxAt), .8, 20)
ScopeScreen()
// the desk lamp's pool
#if (LampOn) light_source { ScopeBulb-y*.03, rgb <1,.60,.28>*3.4 spotlight point_at ScopeBulb-<.16,.365,.10> radius 22 falloff 58
 fade_distance .34 fade_power 2 } #end
Wash(ScopeBulb+<.02,.02,.05>, <1,.50,.20>*1.1, .22)
Wash(Placed(<-.20,.42,-.30>, ScopeAt), <1,.62,.34>*.75, .42) // else the lamp behind the eye would paint it blue
Hotspot("scene236Shelf", object { ShelfThing })
HotspotGrown("scene236to237", object { BoxShell transform BoxAt }, .03)
Hotspot("scene236to238", union { object { SlateBench(2.15, .80) transform ScopeBenchAt } object { ScopeFace transform ScopeAt } })
