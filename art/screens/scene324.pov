/* bake
scene324
scene324_text_*   on scene324  Named=1
*/
// Screen 324: what the notice says.
#include "waste_lab.inc"
#declare TorchDust = 0;
View(<.785,1.56,4.38>, <.785,1.555,5>, 50)
LabRoom() Notice()
TorchLight(<.76,1.62,4.97>, .85)
