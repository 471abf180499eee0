/* bake
scene318
scene318_drawer_open  on scene318              DeskOpen=1
scene318_bag          on scene318_drawer_open  Bag=1
scene318_text_*       on scene318  NoteWritten=1
scene318_light1       on scene318  lamp desk *.6
*/
// Screen 318: the teacher's desk, with a note (319), a smashed computer and a locked cupboard (83).
#include "office.inc"
#include "round_the_note.inc"
View(<-.64,1.56,1.18>, <-.72,.68,2.72>, 63)
Office() object { RoundTheNote } RoundDeskLock()
object { Drawing("note_paper.svg", .34, .238) translate <-.17,-.119,0> rotate x*90 rotate y*5 translate <.17,-.0006,.119> transform NoteAt } // the other page
Hotspot("scene318Computer", object { Computer })
HotspotGrown("scene318to319", object { NoteThing }, .015)
HotspotGrown("scene318to83", box { CupLo-z*.03, CupHi transform DeskAt }, .01)
DeskDialPlaces()
