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
Hotspot("scene254Window", object { WindowFrame })
Hotspot("scene254to255", object { WindowFrame })
