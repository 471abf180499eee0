/* bake
scene345
scene345_key   on scene345  Key=1
*/
// Screen 345: the shelf over the abyss, and a key between its books.
#ifndef (Lamp) #declare Lamp = .65; #end
#include "torn_library.inc"
// from near by one would see the upper shelf's books a second time beside the key
#declare LibraryLeaning = union { LibraryCase(1.35, 2.15, 0)
 object { Block(<.034,.004,.010>, <1.316,.170,.275>, .004) Varnished(LibraryOak*.85) }
 object { LibraryBooks(.52, 12) translate <.045,LibraryShelfY,.06> } object { LibraryBooks(.22, 8) translate <1.06,LibraryShelfY,.06> }
 #for (I,0,2)
  object { Block(<0,0,0>, <.24,.035,.17>, .006) Hide(Chosen(LibraryLeather,I*2)) rotate y*(I*7-8) translate <.08,LibraryShelfY-.422+I*.036,.05> }
 #end
 object { LibraryBooks(.62, 5) translate <.50,LibraryShelfY-.422,.05> } transform LibraryLeaningAt }
View(Placed(<1.18,1.36,-1.40>,LibraryLeaningAt), Placed(<.50,1.02,.1>,LibraryLeaningAt), 62)
Neglect(.5, .4) LightPool(Placed(<.78,1.05,.12>,LibraryLeaningAt), .55, <1.3,1.15,.95>, <.28,.36,.58>) Focus(.3, 2.6)
LibraryRoom() LibraryLamps()
#if (LampOn) light_source { Placed(<-1.0,.2,-.5>,LibraryLeaningAt), rgb <.25,.55,1>*1.3 shadowless fade_distance .9 fade_power 2 } #end
Hotspot("scene345Books", object { LibraryLeaning })
HotspotGrown("scene345Key", object { LibraryKey }, .02)
