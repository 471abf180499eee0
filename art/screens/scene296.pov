/* bake
scene296
scene296_text_*   on scene296  Named=1
*/
// Screen 296: the notice by the radiation bin (324), and its list.
#include "waste_lab.inc"
#declare TorchDust = 8;
View(<.93,1.52,4.05>, <.93,1.49,5>, 50)
LabRoom() Notice()
TorchLight(<.86,1.52,4.97>, .95)
Hotspot("scene296to324", object { NoticePaper transform NoticeAt })
