/* bake
scene254_dirty
scene254_sprayed  Pane0=1
scene254_clean    Pane0=2
scene254_text_*   on scene254_clean  Words=1
*/
// Screen 254: the window, and behind it, once it is clean, the whiteboard (255).
#include "surgery.inc"
View(PaneAt+<.76,.60,-1.32>, PaneAt+<.80,.44,0>, 72)
Surgery()
Hotspot("scene254Window", object { WindowFrame })
Hotspot("scene254to255", object { WindowFrame })
