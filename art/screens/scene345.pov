/* bake
scene345
scene345_key   on scene345  Key=1
*/
// Screen 345: the shelf over the abyss, and a key between its books.
#ifndef (Lamp) #declare Lamp = .65; #end
#include "torn_library.inc"
View(Placed(<.78,1.32,-1.5>,LibraryLeaningAt), Placed(<.52,1.02,.1>,LibraryLeaningAt), 60)
// From near by one sees the nail on which the key hangs, plumb in the leaning case.
#declare NailAt = transform { translate <.84,LibraryShelfY+.225,.245> transform LibraryLeaningAt }
#declare LibraryKey = object { TaggedKey(Bright, .07, union { LongTag(<.10,.42,.22>)
  prism { linear_spline .003, .0045, 7, <-.003,-.018>, <.003,-.018>, <.003,-.029>, <.010,-.046>, <-.010,-.046>, <-.003,-.029>, <-.003,-.018> rotate -x*90 Plastic(<.8,.8,.75>) } rotate -z*112 translate <-.012,.004,.007> })
 translate -y*.096 scale 1.9 rotate -z*8 transform NailAt }
LibraryRoom() LibraryLamps()
union { cylinder { <0,-.004,.04>, <0,.004,-.035>, .004 } sphere { 0, .011 scale <1,1,.4> translate <0,.004,-.035> } texture { Brass } transform NailAt }
Hotspot("scene345Books", object { LibraryLeaning })
HotspotGrown("scene345Key", object { LibraryKey }, .02)
