/* bake
scene345
scene345_key   on scene345  Key=1
*/
// Screen 345: the shelf over the abyss, and a key between its books.
#ifndef (Lamp) #declare Lamp = .65; #end
#include "torn_library.inc"
// the shelf above has books of its own: from near by one sees that LibraryLeaning has the same ones there as beside the key
#declare UpperBooks = box { <.036,LibraryShelfY+.4222,.03>, <1.314,LibraryShelfY+.80,.279> transform LibraryLeaningAt };
#declare LibraryLeaning = union {
 object { LibraryLeaning clipped_by { object { UpperBooks inverse } } }
 object { LibraryBooks(1.25, 12) translate <.045,LibraryShelfY+.423,.05> transform LibraryLeaningAt }
}
View(Placed(<1.18,1.36,-1.40>,LibraryLeaningAt), Placed(<.50,1.02,.1>,LibraryLeaningAt), 62)
Neglect(.5, .4) LightPool(Placed(<.78,1.05,.12>,LibraryLeaningAt), .55, <1.3,1.15,.95>, <.28,.36,.58>) Focus(.3, 2.6)
LibraryRoom() LibraryLamps()
#if (LampOn) light_source { Placed(<-1.0,.2,-.5>,LibraryLeaningAt), rgb <.25,.55,1>*1.3 shadowless fade_distance .9 fade_power 2 } #end
Hotspot("scene345Books", object { LibraryLeaning })
HotspotGrown("scene345Key", object { LibraryKey }, .02)
