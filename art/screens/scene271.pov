/* bake
scene271             Reported=1
scene271_*           on scene271  Reported=2
scene271_projslide   on scene271  BedSlide=1
*/
// Screen 271: the surgeon's report, with a slide under it.
#declare Threads = 1;
#include "ward.inc"
View(Placed(<-.006,-.039,-.48>, ClipAt), Placed(<0,-.007,0>, ClipAt), 66)
#include "ward_bed_near.inc"
Neglect(.25, .2) LightPool(Placed(<.02,.02,0>, ClipAt), .25, <1.05,1,.92>, <.30,.42,.62>)
Ward(8)
object { LindsStethoscope } object { LindsSyringe } object { LindsPen }
object { Block(<-.052,.131,-.0085>, <.052,.149,-.0035>, .002) texture { Chrome } transform ClipAt } // the clip's lip holds the sheet
#for (S,-1,1,2) object { Screw(.005) translate <S*.035,.165,-.014> transform ClipAt } #end
#declare LampColor = WardAmber; Gleam(Placed(<.42,.22,-.26>, ClipAt), Placed(<0,0,0>, ClipAt), 1.7, 45) // his lamp, along the folds
HotspotGrown("scene271Paper", object { ClipThing }, 0)
HotspotGrown("scene271ProjSlide", object { BedSlideThing }, .015)
Hotspot("scene271Stethoscope", object { LindsStethoscope })
HotspotGrown("scene271Syringe", object { LindsSyringe }, .01)
HotspotGrown("scene271Pen", object { LindsPen }, .01)
