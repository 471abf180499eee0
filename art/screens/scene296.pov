/* bake
scene296
scene296_text_*   on scene296  Named=1
*/
// Screen 296: the notice by the radiation bin (324), and its list.
#include "waste_lab.inc"
#declare TorchDust = 8;
View(<.99,1.60,3.88>, <.92,1.635,5>, 52)
LabRoom() Notice()
// From near by: the cork's grains and all the holes in it, and what somebody pinned there besides
box { <.535,1.38,4.9772>, <1.305,1.92,4.979> pigment { average pigment_map { [2 crackle solid scale .0075 color_map { [0 rgb <.13,.065,.03>] [.25 rgb <.34,.20,.10>] [.7 rgb <.50,.33,.18>] [1 rgb <.62,.45,.27>] }] [1 granite scale .03 color_map { [.2 rgb <.20,.11,.05>] [.8 rgb <.48,.32,.18>] }] } } normal { crackle .5 scale .0075 } finish { diffuse .9 } }
#local S = seed(6); #for (I,0,60) sphere { <.55+.74*rand(S),1.39+.52*rand(S),4.9775>, .0017 texture { Dark } } #end
object { PinnedPaper(.13, .15, 1) translate <.545,1.395,4.976> } object { PinnedPaper(.072, .088, 7) translate <.972,1.815,4.976> }
#for (I,0,2) sphere { <1.245-I*.017,1.415+.006*mod(I,2),4.973>, .006 Plastic(Chosen(array[3] {<.5,.36,.05>,<.05,.14,.3>,<.5,.05,.03>}, I)) } #end
LightPool(<.82,1.66,4.97>, .36, <1.12,1.04,.92>, <.66,.74,.92>)
TorchLight(<.86,1.66,4.97>, .95)
NightFill(<1.6,1.5,4.5>, 1.2, 1)
Hotspot("scene296to324", object { NoticePaper transform NoticeAt })
