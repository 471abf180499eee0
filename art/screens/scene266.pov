/* bake
scene266
scene266_slide_inside   on scene266  Slide=1
scene266_slide_outside  on scene266  Slide=2
*/
// Screen 266: the vent. A hand doesn't fit between its bars, and a hanger was not the right tool.
#include "cellar_fittings.inc"
#declare Middle = IntakeAt+<IntakeW/2,IntakeH/2-.02,0>;
View(Middle+<-.36,.17,-1.02>, Middle+<.02,.0,0>, 56)

#macro Fluff(P, L, Kind) #local S = seed(Kind); // threads that the draught draws inwards
 #for (I,1,26) #local A = P+<.05*(rand(S)-.5),.006,0>; #local B = A+<.014*(rand(S)-.5),-L*rand(S),L*.5*rand(S)-.012>; triangle { A, A+x*.0022, B } #end
#end
#declare BarRust = texture {
 pigment {
  bozo turbulence .7 octaves 5 scale .025
  color_map { [.3 rgbt <.06,.05,.04,.5>] [.55 rgbt <.11,.05,.02,.1>] [.8 rgb <.04,.02,.012>] }
 }
}
#declare IntakeWear = union {
 #for (I,1,5) cylinder { <0,IntakeH*I/6,.008>, <IntakeW,IntakeH*I/6,.008>, .0068 texture { BarRust } no_shadow }
  #for (S,0,1) cylinder { <S*(IntakeW-.008),IntakeH*I/6,.008>, <.008+S*(IntakeW-.008),IntakeH*I/6,.008>, .012 texture { FineRust } } #end #end
 mesh {
  #local S = seed(4);
  #for (K,1,26)
   Fluff(<.03+.54*Chosen(array[2] {pow(rand(S),3),1-pow(rand(S),3)}, K),IntakeH*(1+mod(K,5))/6,.008>, .045, K)
  #end
  Matt(<.26,.23,.18>)
 }
 #for (I,0,4)
  object { Screw(.007) translate <-.015+I*.1575,IntakeH+.015,-.02> }
  object { RustRun(.014, .07+.04*mod(I*2,3)) translate <-.015+I*.1575,-.03,-.001> }
 #end
 #for (S,0,1)
  #for (I,0,2)
   object { Screw(.007) translate <-.015+S*.63,.04+I*.14,-.02> }
   object { RustRun(.009, .07) translate <-.015+S*.63,.04+I*.14,-.0205> }
  #end
 #end
 object { EdgeWear(VentW, VentH, 1) translate <.30,.15,-.0012> } object { Scores(<.05,-.026,-.0705>, <.55,-.004,-.0705>, 30, .018, 2) }
 object { Debris(<.02,0,-.05>, <.28,.002,.12>, 26, .012, 3) }
 translate IntakeAt }
VentRoom() VentFittings() object { IntakeWear } object { CandleStub }
#declare LampColor = <1,.70,.40>; Gleam(Middle+<-.10,.42,-.62>, Middle+<.05,-.06,.03>, 1.45, 42)
#if (LampOn) light_source { Middle+<.9,.5,-.1>, rgb <.25,.75,.55>*.55 shadowless } light_source { EyeAt, rgb <.05,.10,.12> shadowless } #end
Neglect(.7, .35) Focus(.6, 1.55) LightPool(Middle+<.05,-.02,0>, .34, <1.45,1.22,.98>, <.42,.58,.74>)
HotspotGrown("scene266VentSlot", box { IntakeAt-<0,.03,.07>, IntakeAt+<IntakeW,IntakeH,.01> }, -.01)
