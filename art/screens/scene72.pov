/* bake
scene72_normal
scene72_scraped        Scraped=1
*/
// Screen 72: the wall over the breakfast table, plastered by somebody in a hurry. Below hides the code of the maintenance door.
#include "kitchenette.inc"
View(<-.35,1.42,1.72>, <-.355,1.25,3.2>, 44)
Kitchenette()
HotspotArea("scene72Wall", PatchLow-<.03,.03,.01>, PatchHigh+<.03,.03,0>)
