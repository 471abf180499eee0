/* bake
scene255          Pane0=2
scene255_text_*   on scene255  Words=1
*/
// Screen 255: the whiteboard in the observation room, through the glass. Its crosses open the filing cabinet of the reception.
#include "surgery.inc"
View(PaneAt+<.78,.44,-.20>, PaneAt+<.81,.32,2>, 60)
Surgery()
