/* bake
scene131
scene131_dooropen        on scene131  Office=1
scene131_elevatoropen    on scene131  Lift=1
scene131_fuseboxopen     on scene131  FuseBoxOpen=1
scene131_plank2          on scene131  Plank2=1
scene131_text_*          on scene131  Director=1
scene131_lighton         on scene131  lamp stutter
scene131_light1          on scene131  lamp far *.4
scene131_light2          on scene131  lamp hole *.4
*/
// Screen 131: on the way to the ledge, with the far side (132) beyond it.
#declare Plank1 = 1;
#include "kit.inc"
#include "landing_near.inc"
#include "ledge_near.inc"
View(<-.38,1.66,6.55>, <.10,.30,11.1>, 76)
Neglect(.6, 1) LightPool(<.1,.8,14.2>, 3.0, <1.18,1.12,1.04>, <.46,.58,.86>) AirBeam(<.3,3.9,9.6>, <.1,-1,10>, 24, <.05,.09,.10>)
ChasmCorridor() CorridorLights() ChasmNear() #declare TitleMark = TitleMarkNear; LobbyNear()
// What only an eye so near sees of the torn walls: x runs along each of them, into the corridor
#macro OnLeft() rotate -y*90 translate -x*1.8 #end
#macro OnRight() scale <-1,1,1> rotate y*90 translate x*1.8 #end
#declare Seeped = <.085,.092,.070>; #declare Rusted = <.125,.066,.032>;
union { // what ran down from the broken ceiling, and out of the pipes
 object { Streak(.9, 2.6, Seeped) translate <9.25,2.7,0> } object { Streak(.5, 1.0, Seeped) translate <10.45,1.62,-.0004> }
 OnLeft()
}
union {
 object { Streak(.7, 2.4, Seeped) translate <11.1,2.7,0> }
 object { Streak(.11, 1.9, Rusted) translate <9.62,2.02,-.0004> } object { Streak(.10, 1.6, Rusted) translate <10.13,2.01,-.0004> }
 object { WallCrack(1.2, 1.9, 1) translate <9.15,1.0,-.003> }
 OnRight()
}
union { // of the handrails little is left: brackets, and on the right an end that bent as it tore
 #local Bent = array[5] { <1.715,.86,11.45>, <1.715,.86,10.02>, <1.705,.868,9.83>, <1.675,.895,9.65>, <1.625,.94,9.50> };
 #for (I,0,3) cylinder { Bent[I], Bent[I+1], .019 } sphere { Bent[I+1], .019 } #end
 #for (S,-1,1,2) #for (I,0,2)
  union { cylinder { <1.8,.80,0>, <1.72,.80,0>, .009 } cylinder { <1.72,.80,0>, <1.72,.85,0>, .009 } cylinder { <1.8,.80,0>, <1.792,.80,0>, .032 } scale <S,1,1> translate z*(11.2-I*1.1) }
 #end #end
 FinePaint(<.060,.075,.066>)
}
#for (S,-1,1,2) // girders of the floor that fell, bent down where they broke
 union {
  Block(<0,-.02,-.085>, <.72,0,.085>, .004) Block(<0,-.26,-.085>, <.66,-.24,.085>, .004) box { <0,-.25,-.008>, <.69,-.01,.008> }
  rotate z*(-9-3*S) rotate y*5 scale <-S,1,1> translate <S*2.0,-.34,10.15+.1*S> texture { FineRust }
 }
#end
#for (I,0,3) // cables hang out of the wall, from one place to the next
 object { Hanging(<1.88,.28,9.10+I*.46>, <1.88,.22,9.62+I*.52>, .62+.22*mod(I*3,4)/2, .008+.004*mod(I,3)) texture { BlackRubber } }
#end
#if (LampOn) // the cold that comes up from below has a light of its own
 light_source { <1.0,-2.3,9.5>, rgb <.20,.62,.78>*2.6 shadowless fade_distance .8 fade_power 2 }
 light_source { <-1.3,-2.2,8.9>, rgb <.20,.62,.78>*2.2 shadowless fade_distance .8 fade_power 2 }
#end
AirGlow(<1.5,-1.7,9.3>, .8, <.10,.34,.42>) AirGlow(<-1.6,-1.7,8.9>, .8, <.10,.34,.42>)
HotspotShape("scene131Chasm", array[4] { <-1.8,1.0,8>, <-1.8,.3,FarEdge-.4>, <1.8,.3,FarEdge-.4>, <1.8,1.0,8> })
HotspotShape("scene131Platform", array[4] { <-.9,0,7.2>, <-.9,0,8.9>, <1.25,0,8.9>, <1.25,0,7.2> })
HotspotShape("scene131WoodSpot", array[4] { <-.8,0,8.7>, <-.9,0,FarEdge-.2>, <1.3,0,FarEdge-.2>, <1.2,0,8.7> })
HotspotShape("scene131to132", array[4] { <-1.8,0,FarEdge-.2>, <-1.8,2.5,FarEdge>, <1.8,2.5,FarEdge>, <1.8,0,FarEdge-.2> })
