/* bake
scene266
scene266_slide_inside   on scene266  Slide=1
scene266_slide_outside  on scene266  Slide=2
*/
// Screen 266: the vent. A hand doesn't fit between its bars, and a hanger was not the right tool.
#include "cellar_fittings.inc"
#declare Middle = IntakeAt+<IntakeW/2,IntakeH/2-.02,0>;
View(Middle+<-.36,.17,-1.02>, Middle+<.02,.0,0>, 56)

// Fibre(P, WAY, L, S): a hair from P on, which winds as it likes and sinks
#macro Fibre(P, Way, L, S)
 #local A = P; #local D = vnormalize(Way); #local Curl = 34*(rand(S)-.5);
 #for (J,1,16)
  #local D = vnormalize(vrotate(D, z*(Curl+46*(rand(S)-.5)))+<0,-.16,.10*(rand(S)-.5)>); #local B = A+D*L/16;
   #local W = vnormalize(<-D.y,D.x,.0001>)*.00042*(1.15-J/16);
  triangle { A-W, A+W, B+W } triangle { A-W, B+W, B-W }
  #local A = B;
 #end
#end
#macro Fluff(P, Size, Kind) // what the draught brought has wound itself round a bar, and some of it hangs
 #local S = seed(Kind*7+2);
 #for (I,1,34*Size) // turns
  #local X = .017*Size*(rand(S)+rand(S)-1); #local Slant = .010*(rand(S)-.5); #local R = .0074+.0022*rand(S); #local From = 360*rand(S);
  #for (J,0,9)
   #local A = P+vrotate(<X+Slant*J/10,R,0>, x*(From+J*30)); #local B = P+vrotate(<X+Slant*(J+1)/10,R,0>, x*(From+J*30+30));
   triangle { A-x*.0005, A+x*.0005, B+x*.0005 } triangle { A-x*.0005, B+x*.0005, B-x*.0005 }
  #end
 #end
 #for (I,1,13*Size) Fibre(P+<.020*Size*(rand(S)+rand(S)-1),-.007,-.003>, <1.6*(rand(S)-.5),-.8,0>, (.022+.055*pow(rand(S),2))*Size, S) #end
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
  #local Caught = array[11] { <.045,5,.8>, <.335,5,1.2>, <.50,5,.6>, <.13,4,1>, <.455,4,.7>, <.235,3,1.3>, <.52,3,.9>, <.030,2,.8>, <.47,2,1.1>, <.20,1,.8>, <.545,1,1> };
  #for (K,0,10) Fluff(<Caught[K].x,IntakeH*Caught[K].y/6,.008>, Caught[K].z, K) #end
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
#declare CardDust = difference { // on the slide's white card
 box { <-.0245,.0005,-.00165>, <.0245,.0495,-.00155> } box { <-.018,.010,-1>, <.018,.040,1> }
 pigment { bozo turbulence .7 octaves 4 scale .012 color_map { [.2 rgbt <.17,.145,.10,.55>] [.8 rgbt <.17,.145,.10,.85>] } }
  finish { diffuse .8 } no_shadow scale 2.1
}
#declare SlideInside = union { object { SlideInside } object { CardDust rotate <24,-9,0> translate IntakeAt+<.34,.004,.098> } }
#declare SlideOutside = union { object { SlideOutside } object { CardDust rotate <14,0,-7> translate IntakeAt+<.36,.006,-.050> } }
VentRoom() VentFittings() object { IntakeWear } object { CandleStub }
#declare LampColor = <1,.70,.40>; Gleam(Middle+<-.10,.42,-.62>, Middle+<.05,-.06,.03>, 1.45, 42)
#if (LampOn) light_source { Middle+<.9,.5,-.1>, rgb <.25,.75,.55>*.55 shadowless } light_source { EyeAt, rgb <.05,.10,.12> shadowless } #end
Neglect(.7, .35) Focus(.6, 1.55) LightPool(Middle+<.05,-.02,0>, .34, <1.45,1.22,.98>, <.42,.58,.74>)
HotspotGrown("scene266VentSlot", box { IntakeAt-<0,.03,.07>, IntakeAt+<IntakeW,IntakeH,.01> }, -.01)
