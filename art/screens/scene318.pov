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
Office() object { RoundTheNote }
Hotspot("scene318Computer", object { Computer })
HotspotGrown("scene318to319", object { NoteThing }, .015)
HotspotGrown("scene318to83", box { CupLo-z*.03, CupHi transform DeskAt }, .01)
DeskDialPlaces()
