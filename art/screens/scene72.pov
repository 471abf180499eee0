/* bake
scene72_normal
scene72_scraped        Scraped=1
*/
// Screen 72: the wall over the breakfast table, plastered by somebody in a hurry. Below hides the code of the maintenance door.
#include "kitchenette_near.inc"
View(<-.36,1.30,1.55>, <-.48,1.15,3.2>, 50)
KitchenetteNear()
#declare LampColor = <1,.86,.66>; Shine(<-.25,1.85,2.55>, .5, .7)
HotspotArea("scene72Wall", PatchLow-<.03,.03,.01>, PatchHigh+<.03,.03,0>)
