/* bake
scene363
*/
// Screen 363: from the armchairs back to the door. No way leads here.
#include "great_lab.inc"
View(<1.9,1.5,12.4>, <-1.2,1.35,0>, 62)
GreatLab()
LabLight(-1, 5.7, .6) LabLight(1, 5.7, .5)
