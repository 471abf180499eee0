/* bake
scene287
*/
// Screen 287: behind the bars. Helmets hang on their pegs, one is missing; a door leads on (288).
#include "barracks.inc"
View(<1.42,1.50,11.9>, <1.80,1.26,14.9>, 68)
DarkSection() Barracks()
TorchLight(<1.5,1.15,16>, 1.7)
HotspotArea("scene287to288", <1.0,0,14.9>, <1.95,2.05,14.95>)
