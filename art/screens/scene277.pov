/* bake
scene277_rebar_lowered
scene277_jack_lowered   on scene277_rebar_lowered  RibJack=1
scene277_rebar_raised   BarsUp=1 RibJack=1
*/
// Screen 277: bars hang in the way to the soldiers (287), until the jack lifts them.
#include "barracks.inc"
#include "barracks_near.inc"
#include "dark_section_hall.inc"
#declare DullStripes = pigment { gradient x pigment_map {
  [.5 rgb .022]
  [.5 bozo turbulence .7 octaves 5 scale <1.5,.7,1> color_map { [.2 rgb <.31,.20,.036>] [.65 rgb <.42,.275,.046>] [.65 rgb <.17,.155,.13>] }]
 } rotate z*45 scale .105 }
#declare BarsBeam = union { object { BarsBeam }
 object { BeamPaint pigment { pigment_map { [.66 DullStripes] [.66 rgbt 1] } } translate -z*.0004 rotate <4,0,-.6> translate y*.76 }
 union { // the rope's turns are bound together, and knotted
  #for (I,0,2)
   #local Turn = array[25]; #for (K,0,24) #local Turn[K] = <-.523+.056*cos(K*pi/12),.715-.0215*I+.005*cos(K*pi/12),-.186-.024*sin(K*pi/12)>; #end
   object { Bar(Turn, .011) }
  #end
  object { Tubing(array[6] {<-.565,.725,-.190>,<-.545,.735,-.222>,<-.520,.705,-.234>,<-.505,.665,-.226>,<-.522,.635,-.225>,<-.530,.610,-.232>}, .011) }
  texture {
   pigment { gradient <.45,1,.45> color_map { [0 rgb <.030,.020,.010>] [.3 rgb <.19,.145,.078>] [.7 rgb <.24,.185,.10>] [1 rgb <.030,.020,.010>] } scale .019 }
   finish { diffuse .88 }
  }
 }
}
View(<1.62,1.42,8.65>, <1.74,1.02,11.5>, 60)
DarkSection() Barracks() object { PassageThings }
object { SoldiersGate }
object { SoldiersSill }
TorchLight(<1.75,.95,11.6>, 1.8)
#if (LampOn) // what the passage and the room behind it give back
 light_source { <1.6,2.1,14.1>, rgb <1,.70,.38>*.85 shadowless fade_distance 1.5 fade_power 2 }
 light_source { <1.25,2.2,18.2>, rgb <.36,.62,1>*1.5 shadowless fade_distance 2.4 fade_power 2 }
#end
NightFill(<1.7,2.3,10.2>, 1.7, 1.5)
Neglect(.7, 1) LightPool(<1.75,.85,11.9>, 1.5, <1.6,1.34,1.06>, <.66,.82,1.05>)
HotspotArea("scene277to287", <.80,.1,11.4>, <2.64,2.5,11.5>)
HotspotGrown("scene277Rope", cylinder { <-.52,.05,-.25>, <-.52,.92,-.25>, .05 transform BarsAt }, .01)
