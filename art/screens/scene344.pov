/* bake
scene344
scene344_text_*   on scene344  Words=1
*/
// Screen 344: what the pipe held.
#include "torn_library.inc"
View(<-.82,1.66,-.92>, <-2.0,1.70,-.16>, 62)
Neglect(.7, .4) LightPool(Placed(<.25,.25,0>,LibraryLabelAt), .7, <1.3,1.08,.8>, <.38,.44,.62>) AirGlow(LibrarySconceAt+x*.15, .45, Warm*.15)
LibraryRoom() LibraryLamps()
// From near by: the plate's screws and chips, a dial on the pipe, and the books that were put down on it
union { object { EdgeWear(.82, .26, 2) translate <.41,.13,-.0035> }
 #for (I,0,3) object { Screw(.008) translate <.115+.58*mod(I,2),-.014+.288*int(I/2),.003> } #end
 cylinder { <.98,.2,.1>, <.98,.32,.1>, .012 texture { Brass } } object { Gauge(.075, -120) rotate y*20 translate <.98,.385,.08> }
 union { #for (I,0,2) union { object { Block(<-.12,0,-.08>, <.12,.036,.08>, .005) Hide(Chosen(LibraryLeather,I+1)) } box { <-.121,.006,-.07>, <.121,.03,.075> Matt(<.55,.48,.34>) } rotate y*(I*17-12) translate y*I*.037 } #end
  translate <.30,.262,.11> }
 object { PinnedPaper(.13, .17, 0) rotate z*9 translate <.60,-.17,.012> }
 transform LibraryLabelAt }
Hotspot("scene344Propane", object { LibraryLabel })
