/* bake
folder scenes/scene100_assets
scene100
*/
// Screen 100: the panel's nine dials, beside its open lid. The game lays their marks on them.
#declare Lid = 1;
#include "kitchen.inc"
View(PanelAt+<-.105,0,-2.6>, PanelAt+<-.105,0,0>, 16.2)
TheKitchen()
DialPlaces()
