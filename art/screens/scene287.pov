/* bake
scene287
*/
// Screen 287: behind the bars. Helmets hang on their pegs, one is missing; a door leads on (288).
#include "barracks.inc"
View(<1.50,1.45,11.75>, <1.72,1.22,14.9>, 70)
DarkSection() Barracks()
#declare TorchSide = .2;
TorchLight(<1.75,1.15,15>, 1.45)
NightFill(<1.2,2.6,17.8>, 3.1, 2) NightFill(<1.7,2.2,12.6>, .8, 1.5)
HotspotArea("scene287to288", <1.0,0,14.9>, <1.95,2.05,14.95>)
HotspotArea("scene287Rifles", <2.09,.07,14.72>, <2.55,1.23,14.9>)
HotspotGrown("scene287Notice", box { <2.25,1.48,14.89>, <2.46,1.77,14.9> }, .01)
