/* bake
scene345
scene345_key   on scene345  Key=1
*/
// Screen 345: the shelf over the abyss, and a key between its books.
#ifndef (Lamp) #declare Lamp = 1; #end
#include "torn_library.inc"
View(Placed(<.55,1.30,-1.15>,LibraryLeaningAt), Placed(<.72,.98,.1>,LibraryLeaningAt), 56)
LibraryRoom() LibraryLamps()
Hotspot("scene345Books", object { LibraryLeaning })
HotspotGrown("scene345Key", object { LibraryKey }, .02)
