/* bake
scene377
*/
// Screen 377: her log at the window. No way leads here.
#include "console_post.inc"
View(<1.70,1.22,4.90>, <1.66,1.075,6.3>, 60)
PostHall() PostLamps()
union { // the binoculars' glass, in its rims
 #for (S,-1,1,2) union {
  torus { .0148,.0026 rotate x*90 texture { Brass } }
  sphere { 0, .0135 scale <1,1,.25> pigment { rgb <.02,.05,.07> } finish { diffuse .6 specular 2 roughness .01 reflection .25 } }
  torus { .0225,.0022 rotate x*90 translate z*.030 texture { Brass } }
  translate <S*.04,.03,-.10>
 } #end
 rotate y*50 translate <2.20,PostPaneLo.y-.08,PostEnd-.15>
}
#if (LampOn) light_source { <.75,1.25,5.75>, rgb <1,.58,.24>*1.1 Wide(x*.1, y*.1, 3, 3) fade_distance .5 fade_power 2 } #end // her candle
