/* bake
scene359
*/
// Screen 359: the curtain of lead. Somebody went through in a hurry.
#include "last_way.inc"
View(<.30,1.32,3.05>, <-.02,1.06,6.4>, 69)
Neglect(.7, .8) AirBeam(<.25,2.3,7.6>, <.05,0,5.2>, 24, <1,.68,.28>*.6) AirGlow(<-1.08,1.52,5.91>, .2, Red*.4)
// From near by the curtain is of heavy strips with sewn hems, and the prints on the floor are thinner
#declare LastPowder = pigment {
 gradient z turbulence .12 octaves 3
 color_map {
  [.25 rgbt <.56,.54,.48,.90>] [.42 rgbt <.56,.54,.48,.35>] [.8 rgbt <.56,.54,.48,.45>] [1 rgbt <.56,.54,.48,.90>]
 } scale .026
}
#declare LeadHem = texture {
 pigment {
  uv_mapping gradient x
  color_map {
   [.05 rgbt <.02,.02,.018,.30>] [.06 rgbt <.02,.02,.018,.85>] [.11 rgbt <.02,.02,.018,.75>] [.125 rgbt <.02,.02,.018,.25>] [.14 rgbt <0,0,0,1>] [.86 rgbt <0,0,0,1>] [.875 rgbt <.02,.02,.018,.25>] [.89 rgbt <.02,.02,.018,.75>] [.94 rgbt <.02,.02,.018,.85>] [.95 rgbt <.02,.02,.018,.30>]
  }
 }
 finish { diffuse .8 }
}
#declare LastCurtain = union { #local S = seed(4); #local Pulls = array[9] {0,-.01,-.04,-.12,-.25,.30,.13,.04,0};
 #for (I,0,8)
  object {
   LastFlap(Pulls[I], (rand(S)-.5)*26) scale <1,1,.30>
   texture {
    pigment { granite scale .5 color_map { [.1 rgb <.155,.160,.155>] [.9 rgb <.235,.240,.225>] } }
    normal { average normal_map { [1 wrinkles .32 scale <.16,.30,.2>] [1 granite .06 scale .05] } }
    finish { diffuse .85 specular .05 roughness .1 }
   }
   texture { LeadHem } translate <-.81+I*.215,2.16,(mod(I,2)-.5)*.035>
  }
  cylinder { <-.81+I*.215,2.06,-.06>, <-.81+I*.215,2.06,.03>, .017 texture { Brass } } #end
 object { Block(<-.93,2.02,-.05>, <1.01,2.10,-.03>, .006) texture { Zinc } } translate z*6.4 }
LastCorridor(.3) LastTube(.10)
#declare LampColor = <.55,.80,1>; Gleam(<.9,2.4,5.4>, <-.8,1.2,6.0>, 1.15, 62)
#if (LampOn) light_source { <-1.02,1.54,5.9>, rgb Red*1.6 shadowless fade_distance .22 fade_power 2 } // of the counter's lamp
 light_source { <.25,.9,5.5>, rgb <1,.66,.26>*.7 shadowless fade_distance .7 fade_power 2 } #end // what the floor gives back
HotspotArea("scene359to364", <-.85,.15,6.3>, <.95,2.25,6.4>)
