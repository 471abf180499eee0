/* bake
scene271             Reported=1
scene271_*           on scene271  Reported=2
scene271_projslide   on scene271  BedSlide=1
*/
// Screen 271: the surgeon's report, with a slide under it.
#include "ward.inc"
#undef Knit
#macro Knit(C) // so near, fine ribs would swim: it is felted by now
 texture {
  pigment { gradient x color_map { [.62 rgb C] [.62 rgb <.52,.47,.36>] [.74 rgb <.52,.47,.36>] [.74 rgb C] } scale .19 }
  normal { average normal_map { [1 granite .16 scale .03] [1 bumps .22 scale .0045] } }
  finish { diffuse .95 }
 }
#end
View(Placed(<-.006,-.039,-.48>, ClipAt), Placed(<0,-.007,0>, ClipAt), 66)
Neglect(.25, .2) LightPool(Placed(<.02,.02,0>, ClipAt), .25, <1.05,1,.92>, <.30,.42,.62>)
Ward(8)
// Lind left his things on the blanket. They lie as it does, since light comes low over them: OnCloth is a place on it, UP above
#macro OnCloth(P, At, Turn, Up) #local Q = vrotate(P*<1,0,1>, y*Turn)+At; (<Q.x, Blanket(Q.x,Q.z)+Up, Q.z>) #end
#macro Lying2(A, B, At, Turn) // rests on it at two points along its x; their y tells how thick it is there
 #local P = OnCloth(x*A.x, At, Turn, A.y); #local Q = OnCloth(x*B.x, At, Turn, B.y); #local Rise = (Q.y-P.y)/(B.x-A.x);
 transform { rotate z*degrees(atan(Rise)) rotate y*Turn translate At*<1,0,1>+y*(P.y-A.x*Rise) transform BedAt }
#end
#declare TubeAt = <.29,0,.31>;
#macro OnBed(P, Up) OnCloth(P*.8, TubeAt, 98, Up) #end
#macro LyingTube(Points, R)
 #local N = dimension_size(Points,1); #local Laid = array[N];
 #for (I,0,N-1) #local Laid[I] = OnBed(Points[I]*<1,0,1>, Points[I].y); #end
 object { Tubing(Laid, R) }
#end
#declare LindsStethoscope = union {
 #for (S,-1,1,2)
  object {
   LyingTube(array[5] {<-.068,.004,0>,<-.10,.005,S*.032>,<-.16,.004,S*.045>,<-.198,.004,S*.032>,<-.209,.005,S*.018>}, .0020)
   texture { SurgicalSteel }
  }
  #local A = OnBed(<-.202,0,S*.027>, .005); #local B = OnBed(<-.209,0,S*.018>, .006); #local C = OnBed(<-.212,0,S*.009>, .006);
  sphere_sweep { linear_spline 3, A, .0036, B, .0062, C, .0048 Plastic(<.42,.38,.29>) } // what goes into the ear
 #end
 object {
  LyingTube(array[12] {<-.072,.004,0>,<-.04,.0036,-.005>,<0,.0036,-.012>,<.045,.0036,.008>,<.09,.0036,.03>,<.135,.0036,.026>,
   <.16,.0036,0>,<.152,.0036,-.035>,<.13,.0036,-.06>,<.10,.0036,-.070>,<.07,.0036,-.07>,<.032,.0050,-.058>}, .0038)
  Plastic(<.02,.02,.022>)
 }
 #local P = OnBed(<.015,0,-.055>, 0); #local E = .018;
 union {
  object { Drum(.022, .010, .003) }
  object { Drum(.013, .017, .003) }
  torus { .022,.002 translate y*.004 }
  texture { SurgicalSteel } scale .8
  rotate <-degrees(atan((Blanket(P.x,P.z+E)-Blanket(P.x,P.z-E))/2/E)),0,degrees(atan((Blanket(P.x+E,P.z)-Blanket(P.x-E,P.z))/2/E))> translate P-y*.001
 }
 transform BedAt
}
#declare LindsSyringe = object { GlassSyringe translate -y*.011 Lying2(<-.033,.0105,0>, <.080,.0004,0>, <.74,0,.30>, 115) }
#declare LindsPen = object { FountainPen translate -y*.006 Lying2(<-.055,.005,0>, <.045,.0045,0>, <.68,0,.19>, 70) }
object { LindsStethoscope } object { LindsSyringe } object { LindsPen }
object { Block(<-.052,.131,-.0085>, <.052,.149,-.0035>, .002) texture { Chrome } transform ClipAt } // the clip's lip holds the sheet
#for (S,-1,1,2) object { Screw(.005) translate <S*.035,.165,-.014> transform ClipAt } #end
#declare LampColor = WardAmber; Gleam(Placed(<.42,.22,-.26>, ClipAt), Placed(<0,0,0>, ClipAt), 1.7, 45) // his lamp, along the folds
HotspotGrown("scene271Paper", object { ClipThing }, 0)
HotspotGrown("scene271ProjSlide", object { BedSlideThing }, .015)
Hotspot("scene271Stethoscope", object { LindsStethoscope })
HotspotGrown("scene271Syringe", object { LindsSyringe }, .01)
HotspotGrown("scene271Pen", object { LindsPen }, .01)
