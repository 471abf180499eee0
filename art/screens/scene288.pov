/* bake
scene288
*/
// Screen 288: a passage whose ceiling came down; one can still get past to where the soldiers slept (289).
#include "barracks.inc"
#include "barracks_near.inc"
View(<1.30,1.45,15.15>, <1.50,1.08,20>, 72)
#declare TorchSide = -.34;
Barracks() object { PassageThings }
TorchLight(<2.0,.9,18.6>, 1.6)
PassageLight() NightFill(<.75,1.5,15.9>, 2.6, .8) Neglect(.8, 1) LightPool(<1.9,.9,18.7>, 1.7, <1.6,1.32,1.02>, <.62,.75,1.05>)
HotspotShape("scene288Destruction", array[5] { <1.42,2.8,17>, <3,2.8,17>, <3,.1,17>, <2.0,.1,17.9>, <2.0,2.0,18> })
HotspotArea("scene288to289", <.72,.0,19.9>, <1.88,2.15,19.95>)
HotspotArea("scene288Lockers", <.26,0,17.3>, <.56,1.8,18.58>)
HotspotGrown("scene288Helmet", object { SteelHelmet rotate z*28 translate <1.18,.07,18.9> }, .008)
