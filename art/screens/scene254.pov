/* bake
scene254_dirty
scene254_sprayed  Pane0=1
scene254_clean    Pane0=2
scene254_text_*   on scene254_clean  Written=1
*/
// Screen 254: the window, and behind it, once it is clean, the whiteboard (255).
#declare GloveLight = <2.1,2.2,2.6>;
#include "surgery_near.inc"
#include "whiteboard_near.inc"
#include "surgery_pane_near.inc"
View(PaneAt+<.02,.52,-1.50>, PaneAt+<.93,.36,0>, 62)
Neglect(.6, .5) LightPool(PaneAt+<.9,.3,0>, 1.0, <1.4,1.28,1.15>, <.58,.70,.98>)
#declare WindowFrame = union { object { WindowFrame } // its sill lies over the edge of the tiles
 object { Block(<-.09,-.07,-.16>, <PaneW+.09,.003,.05>, .01) FinePaint(<.25,.31,.25>) translate PaneAt } }
Surgery()
#declare LampColor = <.62,.88,1>; Gleam(PaneAt+<.1,1.4,-.55>, PaneAt+<.7,0,-.1>, 1.7, 40)
Hotspot("scene254Window", object { WindowFrame })
Hotspot("scene254to255", object { WindowFrame })
