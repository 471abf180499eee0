/* bake
scene107_doorclosed
scene107_dooropen    on scene107_doorclosed  Upper=1
scene107_light1      on scene107_doorclosed  lamp upper *.4
*/
// Screen 107: at the upper end of the stairs.
#declare RailShadows = 0;
#include "upper_landing.inc"
#undef Varnished
#macro Varnished(C) // no two hands' breadths of veneer alike: broad flames, faded in places, and pores
 texture {
  pigment { average pigment_map {
   [1.3 bozo turbulence <.25,.55,.55> octaves 5 omega .55 lambda 2.2 scale <1.1,.05,.07> color_map { [.20 rgb C*.16] [.42 rgb C*.92] [.60 rgb C*.42] [.85 rgb C*1.35] }]
   [.5 bozo scale <.09,.0026,.003> color_map { [.2 rgb C*.35] [.4 rgb C*1.02] [1 rgb C*1.12] }]
   [1.1 bozo turbulence .9 octaves 6 scale <.55,.22,.3> color_map { [.25 rgb C*.28] [.5 rgb C*.85] [.8 rgb C*1.20] }] } }
  normal { bumps .02 scale <.3,.01,.01> } finish { diffuse .75 specular .45 roughness .02 reflection { .0, .08 fresnel off } }
 }
#end
#declare DoorBrass = texture { // polished on Saturdays, until there were none
 pigment { bozo turbulence .7 octaves 4 scale <.30,.06,.2> color_map { [.2 rgb <.40,.22,.055>] [.5 rgb <.74,.44,.12>] [.8 rgb <.84,.52,.16>] } }
 normal { bumps .035 scale <.30,.05,.2> } finish { diffuse .55 specular 1 roughness .03 metallic reflection { .30 metallic } }
}
#undef BrassPlate
#macro BrassPlate(W, Open) object { Block(<W-.125,.85,-.007>, <W-.055,1.21,0>, .003) texture { DoorBrass } rotate y*100*Open } #end
#declare UpperDoor = DoorToLevel2()
View(<3.80,5.10,2.5>, <1.5,4.86,2.93>, 89)
Neglect(.6, .8)
LightPool(<1.5,4.95,2.55>, 1.1, <1.52,1.31,1.0>, <.28,.36,.52>)
AirGlow(<1.62,6.0,2.3>, .5, Warm*.25)
AirBeam(<1.62,6.0,2.3>, <2.1,3.6,2.4>, 46, Warm*.17)
UpperLanding()
union { // UpperLights, but the lamp above the door has the landing to itself
 #declare LampColor = <1,.72,.40>;
 Called("up") CageLamp(<6.9,3.75,3.75>, -x, .40) Called("upper") CageLamp(<1.5,6.0,2.3>, x, .60) CageLamp(<3.9,2.75,4.45>, -z, .45)
 #declare LampColor = GlowBelow; Called("below") Shine(<4.7,-2.8,2.4>, .8, 1.3)
 #declare LampColor = <.75,.95,.90>; Tube(<2.2,3.25,3.0>, 1.1, z, .35)
 clipped_by { box { <2,3.35,2.5>, <2.4,4.6,3.5> inverse } }
}
#declare LampColor = <1,.72,.40>; Called("upper") Gleam(<2.10,6.08,2.38>, <1.62,3.9,2.55>, 1.3, 60) // its reflector throws a pool on door and mat
// What the door went through: hands round its handle, shoes and a trolley below, where a brass plate took the worst
union {
 union {
  Block(<.028,.028,-.0068>, <.872,.205,0>, .002)
  #for (I,0,9) sphere { <.045+mod(I,5)*.2025,.042+int(I/5)*.149,-.0066>, .0045 scale <1,1,1> } #end
  texture { DoorBrass }
 }
 object { Scores(<.05,.04,-.0071>, <.85,.19,-.0071>, 34, .08, 4) pigment { rgb <.26,.15,.045> } }
 cylinder { // polish gone grey and dark from fingers
  -z*.0008, -z*.0006, 1
  pigment { spherical turbulence .4 octaves 5 color_map { [.05 rgbt <.030,.016,.008,1>] [.45 rgbt <.030,.016,.008,.50>] [1 rgbt <.030,.016,.008,.22>] } }
  scale <.135,.34,1> translate <.80,1.05,0> no_shadow #if (Far) no_image #end
 }
 object { Blots(.84, .50, 1) translate <.45,.42,-.0008> }
 #local S = seed(21);
 #for (I,0,21)
  #local Scuff = <.10+.70*rand(S),.215+.50*pow(rand(S),2),-.0012>;
  sphere { 0, 1 scale <.020+.060*rand(S),.0026+.0030*rand(S),.0004> rotate z*(34*rand(S)-17) translate Scuff
   pigment { rgb Chosen(array[3] {<.34,.20,.10>,<.014,.010,.008>,<.014,.010,.008>}, I) transmit .35 } finish { diffuse .7 } no_shadow }
 #end
 rotate y*100*UpperSwing transform UpperDoorAt }
// Skirting boards, and what fell from the bare bricks
union {
 Block(<1.49,3.6,2.84>, <1.524,3.745,4.45>, .006) Block(<1.49,3.6,1.64>, <3.0,3.745,1.676>, .006) Block(<1.49,3.6,4.424>, <3.0,3.745,4.46>, .006)
 FinePaint(<.075,.045,.028>)
}
object { Debris(<1.53,3.6,3.30>, <1.95,3.6,4.40>, 60, .075, 2) } object { Debris(<1.53,3.6,3.75>, <2.35,3.6,4.40>, 16, .10, 1) } object { Debris(<1.6,3.6,2.9>, <2.7,3.6,4.3>, 50, .030, 2) }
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
#if (Upper) #include "second_level.inc" #end
