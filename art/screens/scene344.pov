/* bake
scene344
scene344_text_*   on scene344  Words=1
*/
// Screen 344: what the pipe held.
#include "torn_library.inc"
View(<-.82,1.66,-.92>, <-2.0,1.70,-.16>, 62)
LibraryRoom() LibraryLamps()
Hotspot("scene344Propane", object { LibraryLabel })
