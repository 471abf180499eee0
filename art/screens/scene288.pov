/* bake
scene288
*/
// Screen 288: a passage whose ceiling came down; one can still get past to where the soldiers slept (289).
#include "barracks.inc"
#include "barracks_near.inc"
#include "caved_door.inc"
View(<1.30,1.45,15.15>, <1.50,1.08,20>, 72)
#declare TorchSide = -.34;
Barracks() object { PassageThings }
union { // in the lamp on the fallen ceiling the tube is whole
 cylinder { -z*.56, z*.56, .0215 pigment { rgb <.82,.86,.84> } finish { diffuse .85 specular .7 roughness .012 } }
 #for (S,-1,1,2) cylinder { z*S*.53, z*S*.57, .0225 texture { Chrome } } #end
 translate -y*.120 rotate x*-5 translate <.78,-.07,1.10> rotate <0,4,-43> translate <1.38,2.74,16.9>
}
// the stripe beside the door faces the torch: with any gloss it turned pink
#for (I,0,1) box { <.25+I*1.68,1.1695,19.884>, <.67+I*2.43,1.2305,19.9> Matt(<.13,.022,.015>) } #end
TorchLight(<2.0,.9,18.6>, 1.6)
PassageLight() NightFill(<.75,1.5,15.9>, 2.6, .8) Neglect(.8, 1) LightPool(<1.9,.9,18.7>, 1.7, <1.6,1.32,1.02>, <.62,.75,1.05>)
HotspotShape("scene288Destruction", array[5] { <1.42,2.8,17>, <3,2.8,17>, <3,.1,17>, <2.0,.1,17.9>, <2.0,2.0,18> })
HotspotArea("scene288to289", <.72,.0,19.9>, <1.88,2.15,19.95>)
HotspotArea("scene288Lockers", <.26,0,17.3>, <.56,1.8,18.58>)
HotspotGrown("scene288Helmet", object { SteelHelmet rotate z*28 translate <1.18,.07,18.9> }, .008)
HotspotArea("scene288Mail", <.55,0,18.1>, <.93,.78,18.2>)
HotspotArea("scene288Letters", <.75,0,17.9>, <1.45,.01,19.0>)
Hotspot("scene288Bed", box { <2.10,.30,17.92>, <3.00,.90,19.87> })
