/* bake
scene296
scene296_text_*   on scene296  Named=1
*/
// Screen 296: the notice by the radiation bin (324), and its list.
#declare AtList = 1;
#include "waste_lab.inc"
#include "waste_notice_near.inc"
#declare TorchDust = 8;
View(<.99,1.60,3.88>, <.92,1.635,5>, 52)
LabRoom() Notice()
NoticeCork() NoticePinned()
LightPool(<.86,1.66,4.97>, .33, <1.22,1.10,.92>, <.48,.58,.80>)
TorchLight(<.86,1.66,4.97>, .95)
NightFill(<1.6,1.5,4.5>, 1.2, 1)
Hotspot("scene296to324", object { NoticePaper transform NoticeAt })
