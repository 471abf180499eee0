/* bake
scene345
scene345_key   on scene345  Key=1
*/
// Screen 345: the shelf over the abyss, and a key between its books.
#ifndef (Lamp) #declare Lamp = .65; #end
#include "bound_books_near.inc"
View(Placed(<1.18,1.36,-1.40>,LibraryLeaningAt), Placed(<.50,1.02,.1>,LibraryLeaningAt), 62)
Neglect(.5, .4) LightPool(Placed(<.78,1.05,.12>,LibraryLeaningAt), .55, <1.3,1.15,.95>, <.28,.36,.58>) Focus(.3, 2.6)
LibraryRoom() LibraryLamps()
#if (LampOn) light_source { Placed(<-1.0,.2,-.5>,LibraryLeaningAt), rgb <.25,.55,1>*1.3 shadowless fade_distance .9 fade_power 2 } #end
Hotspot("scene345Books", object { LibraryLeaning })
HotspotGrown("scene345Key", object { LibraryKey }, .02)
