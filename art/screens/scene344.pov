/* bake
scene344
scene344_text_*   on scene344  Words=1
*/
// Screen 344: what the pipe held.
#include "torn_library.inc"
View(<-.85,1.66,-.45>, <-2.0,1.60,-.23>, 60)
LibraryRoom() LibraryLamps()
Hotspot("scene344Propane", object { LibraryLabel })
