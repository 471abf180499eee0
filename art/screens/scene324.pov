/* bake
scene324
scene324_text_*   on scene324  Named=1
*/
// Screen 324: what the notice says.
#declare AtList = 1;
#include "waste_lab.inc"
#include "waste_notice_near.inc"
#declare TorchDust = 0;
View(<.785,1.68,4.22>, <.80,1.675,5>, 52)
LabRoom() Notice() NoticeCork() NoticePinned()
TorchLight(<.77,1.70,4.97>, .85)
NightFill(<1.4,1.5,4.5>, .8, 1)
