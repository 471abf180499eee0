/* bake
scene363
*/
// Screen 363: from the window back to the door. No way leads here.
#declare LabRipple = .001;
#declare ChairsNear = 1;
#include "great_lab_hall.inc"
View(<.22,1.80,14.90>, <.10,.55,4>, 65)
LightPool(<0,1.6,1>, 7, <1.15,1.08,.95>, <.66,.66,.74>)
GreatLab() object { LabSky } object { LabPapered } object { LabEntrance } object { CabinetBack }
LabLight(-1, 5.7, .6) LabLight(1, 5.7, .5)
#if (LampOn) light_source { <0,2.62,.55>, rgb <1,.74,.44>*2.2 Wide(x*.2, z*.2, 3, 3) fade_distance 1.1 fade_power 2 } #end // over the door
