/* bake
scene344
scene344_text_*   on scene344  Words=1
*/
// Screen 344: what the pipe held.
#include "torn_library.inc"
View(<-.82,1.66,-.92>, <-2.0,1.70,-.16>, 62)
Neglect(.7, .4) LightPool(Placed(<.25,.25,0>,LibraryLabelAt), .7, <1.3,1.08,.8>, <.38,.44,.62>) AirGlow(LibrarySconceAt+x*.15, .45, Warm*.15)
LibraryRoom() LibraryLamps()
Hotspot("scene344Propane", object { LibraryLabel })
