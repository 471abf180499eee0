/* bake
scene254_dirty
scene254_sprayed  Pane0=1
scene254_clean    Pane0=2
scene254_text_*   on scene254_clean  Written=1
*/
// Screen 254: the window, and behind it, once it is clean, the whiteboard (255).
#include "observation.inc" // and the surgery before it
View(PaneAt+<.20,.56,-1.36>, PaneAt+<.98,.40,0>, 62)
Surgery()
#if (Pane0<2) // the watchers' lamp glimmers through the dirt
 box { 0, <PaneW,PaneH,.001> pigment { function { max(0,1-sqrt(pow((x-1.08)/.55,2)+pow((y-.48)/.45,2)))*(.25+.75*f_noise3d(x*26,y*3,0)*f_noise3d(x*5,y*6,3)*2)*.7 } color_map { [0 rgbt <1,.55,.16,1>] [1 rgbt <1,.60,.20,.74>] } }
  finish { diffuse 0 emission .8*LampOn } no_shadow no_radiosity translate PaneAt-z*.003 } #end
#declare LampColor = SurgeryCold; Shine(PaneAt+<.2,.9,-.9>, .3, 1)
Hotspot("scene254Window", object { WindowFrame })
Hotspot("scene254to255", object { WindowFrame })
