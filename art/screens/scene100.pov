/* bake
folder scenes/scene100_assets
scene100
*/
// Screen 100: the panel's nine dials, beside its open lid. The game lays their marks on them.
#declare Lid = 1;
#include "kitchen_near.inc"
View(PanelAt+<-.06,0,-2.6>, PanelAt+<-.06,0,0>, 20)
Neglect(.55, .3) LightPool(PanelAt-x*.15, .4, <1.1,1.04,.95>, <.45,.52,.65>)
KitchensEnd() PanelLights()
DialPlaces()
