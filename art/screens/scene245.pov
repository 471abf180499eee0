/* bake
scene245  twin
*/
// Screen 245: where the coloured pipes go down to the cellar.
#include "ward.inc"
View(<1.92,1.02,7.30>, <2.38,.17,8.72>, 62)
Neglect(.8, .45) LightPool(<2.4,.2,8.65>, .8, <1.15,1.08,1>, <.38,.5,.65>) AirBeam(<2.42,-.5,8.6>, <2.42,.7,8.6>, 32, <.05,.14,.07>)
Ward(2)
// Each pipe has its collar in a plate that is let into the grating
union { Block(<-.03,0,-.275>, <.75,.012,-.12>, .004)
 #for (I,0,5)
  union {
   object { Drum(.057, .035, .005) }
   torus { .044,.006 translate y*.037 texture { BlackRubber } }
   #for (K,0,5) sphere { <.051,.035,0>, .005 rotate y*K*60 } #end translate <.065+PipeStep*I,0,-.20>
  }
 #end
 texture { Zinc } transform PipesAt
 }
// Somebody's pills went down the grating on purpose
union {
 object { AnyBottle(2) translate -y*.06 rotate <0,60,-90> rotate y*-40 translate <-.14,.03,0> }
 object { Pills(.09, 16) }
 object { Pills(.2, 9) translate <.12,0,-.04> }
 object { KidneyDish rotate y*-25 translate <.52,0,-.02> } object { GlassSyringe rotate <0,-10,8> translate <.52,.02,-.02> } translate <2.14,0,8.26> }
object { Blot(.3, <.03,.02,.008>, .6, 3) translate <2.6,.0006,8.25> }
object { Debris(<2.7,0,7.9>, <2.87,.01,8.35>, 14, .04, 2) }
object { Papers(<1.6,0,8.5>, <1.8,0,8.8>, 2, 3) }
// from the cellar
#declare LampColor = <1,.84,.60>;
Gleam(<1.55,1.2,7.9>, <2.4,.15,8.55>, 1.5, 38)
#declare LampColor = <.40,1,.55>;
Shine(<2.45,-.5,8.45>, 2.6, .6)
Hotspot("scene245Pipes", union { object { SixPipes } object { Grate } })
