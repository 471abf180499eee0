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
PassageLight() Neglect(.8, 1) LightPool(<1.6,.8,18.8>, 1.7, <1.35,1.15,.95>, <.55,.7,1.05>)
HotspotShape("scene288Destruction", array[5] { <1.7,2.7,17>, <3,2.7,17>, <3,.1,17>, <1.95,.1,17>, <1.95,1.9,17> })
HotspotArea("scene288to289", <.72,.0,19.9>, <1.88,2.15,19.95>)
HotspotArea("scene288Lockers", <.26,0,17.3>, <.56,1.8,18.58>)
