/* bake
scene288
*/
// Screen 288: a passage whose ceiling came down; one can still get past to where the soldiers slept (289).
#include "barracks.inc"
View(<1.30,1.45,15.15>, <1.55,1.25,20>, 72)
#declare TorchSide = -.34;
Barracks()
TorchLight(<1.6,1.15,19>, 1.6)
NightFill(<1.2,2.9,17.6>, 2.0, 1.7)
HotspotShape("scene288Destruction", array[5] { <1.7,2.7,17>, <3,2.7,17>, <3,.1,17>, <1.95,.1,17>, <1.95,1.9,17> })
HotspotArea("scene288to289", <.72,.0,19.9>, <1.88,2.15,19.95>)
HotspotArea("scene288Lockers", <.26,0,17.3>, <.56,1.8,18.58>)
