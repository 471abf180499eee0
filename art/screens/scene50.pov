/* bake
scene50_assets/scene50
*/
// Close-up 50: straight down on the search table, where the game lays the pieces of the jigsaw.
#include "kit.inc"
#include "jigsaw.inc"
View(<0,0,-8>, 0, 2*degrees(atan2(.5,8)))
PaintedTop()
#declare LampColor = <1,.78,.50>;
#if (LampOn) light_source { <-.25,.3,-1.1>, rgb LampColor*1.15 Wide(x*.2, y*.2, 4, 4) fade_distance 1.1 fade_power 2 } #end
