/* bake
scene271             Reported=1
scene271_*           on scene271  Reported=2
scene271_projslide   on scene271  BedSlide=1
*/
// Screen 271: the surgeon's report, with a slide under it.
#include "ward.inc"
View(Placed(<-.006,-.039,-.48>, ClipAt), Placed(<0,-.007,0>, ClipAt), 66)
Neglect(.25, .2) LightPool(Placed(<.02,.02,0>, ClipAt), .25, <1.05,1,.92>, <.30,.42,.62>)
Ward(8)
// Lind left his things on the blanket
#macro OnBlanket(X, Z, Up) translate <X,Blanket(X,Z)+Up,Z> transform BedAt #end
object { Stethoscope scale .8 rotate -z*5 rotate y*98 OnBlanket(.29, .31, .016) }
object { FountainPen rotate y*70 OnBlanket(.68, .19, .005) }
object { GlassSyringe rotate y*115 OnBlanket(.74, .30, .004) }
#for (S,-1,1,2) object { Screw(.005) translate <S*.035,.165,-.014> transform ClipAt } #end
#declare LampColor = WardAmber; Gleam(Placed(<.42,.22,-.26>, ClipAt), Placed(<0,0,0>, ClipAt), 1.7, 45) // his lamp, along the folds
HotspotGrown("scene271Paper", object { ClipThing }, 0)
HotspotGrown("scene271ProjSlide", object { BedSlideThing }, .015)
Hotspot("scene271Stethoscope", object { Stethoscope scale .8 rotate -z*5 rotate y*98 OnBlanket(.29, .31, .016) })
HotspotGrown("scene271Syringe", object { GlassSyringe rotate y*115 OnBlanket(.74, .30, .004) }, .01)
HotspotGrown("scene271Pen", object { FountainPen rotate y*70 OnBlanket(.68, .19, .005) }, .01)
