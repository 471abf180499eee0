/* bake
scene107_doorclosed
scene107_dooropen    on scene107_doorclosed  Upper=1
scene107_light1      on scene107_doorclosed  lamp upper *.4
*/
// Screen 107: at the upper end of the stairs.
#declare RailShadows = 0;
#include "upper_landing.inc"
View(<3.80,5.10,2.5>, <1.5,4.86,2.93>, 89)
Neglect(.6, .8)
LightPool(<1.5,4.9,2.45>, 1.0, <1.34,1.20,.98>, <.50,.60,.78>)
AirGlow(<1.62,6.0,2.3>, .5, Warm*.25)
AirBeam(<1.62,6.0,2.3>, <2.1,3.6,2.4>, 46, Warm*.16)
UpperLanding() UpperLights()
// the deep, through the rails: without shadows, so that the wall bears one of the palm, from the lamp on the stairs
#if (LampOn) light_source { <3.75,3.55,3.95>, rgb GlowBelow*1.1 shadowless fade_distance .9 fade_power 2 } #end
LampDone()
#for (I,0,1) // each rail turns in an elbow
 union {
  sphere { 0, .0255 } cylinder { 0, z*.055, .0255 } cylinder { 0, <.060,-.040,0>, .0255 }
  torus { .0235,.0035 rotate x*90 translate z*.055 } texture { Brass } no_shadow translate <3.0,4.55-I*.36,3.02>
 }
#end
// Whoever painted the number left in a hurry: it ran, and the brush dried on its tin
#declare SignPaint = texture { pigment { rgb <.58,.085,.018> } finish { diffuse .8 specular .5 roughness .03 } }
object { Blot(.11, <.52,.08,.02>, .95, 3) translate <1.86,3.6015,2.98> }
union {
 difference { object { Drum(.062,.125,.004) } cylinder { y*.10, y, .057 } texture { FineSteel } }
 cylinder { y*.09, y*.103, .058 texture { SignPaint } }
 torus { .061,.0035 translate y*.124 texture { FineSteel } }
 cylinder { <-.055,.127,-.02>, <-.020,.130,-.008>, .012 texture { SignPaint } }
 cylinder { <-.022,.131,-.008>, <.115,.150,.040>, .0085 Varnished(<.40,.24,.10>) }
 #for (I,0,2)
  cylinder { <0,.122-I*.02,0>, <0,.07-.012*I,0>, .004 translate vrotate(x*.0625, y*(150+I*23)) texture { SignPaint } }
 #end rotate y*25 translate <1.80,3.6,3.00>
 }
union { // the foot of the lamp's cage, which all of its bars run into
 cylinder { 0, y*.053, .118 } torus { .104,.011 translate y*.055 } #for (I,0,2) sphere { <.109,.053,0>, .008 rotate y*(I*120+20) texture { Iron } } #end
 pigment { rgb <.030,.034,.030> } finish { diffuse .6 specular .35 roughness .04 } no_shadow rotate -z*90 translate <1.5,6.0,2.3>
}
Hotspot("scene107to108", object { UpperDoor })
HotspotGrown("scene107Sign", object { LevelSign }, -.01)
HotspotArea("scene107Board", <1.72,4.72,4.43>, <2.58,5.33,4.45>)
