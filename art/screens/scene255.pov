/* bake
scene255          Pane0=2
scene255_key      on scene255  Key=1
scene255_text_*   on scene255  Written=1
*/
// Screen 255: the whiteboard in the observation room, through the glass. Its crosses open the filing cabinet of the reception.
#include "observation.inc" // and the surgery before it
View(PaneAt+<.10,.50,.02>, PaneAt+<2.25,.47,1.40>, 46) // a nose against the glass
Surgery()
HotspotGrown("scene255Key", object { ObsKeyThing transform ObsFromSurgery }, .015)
