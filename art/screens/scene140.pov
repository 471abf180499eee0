/* bake
scene140
scene140_keyboard             on scene140  Keyboard=1
scene140_keycardreader        on scene140  Reader=1
scene140_keycardreaderlight1  on scene140_keycardreader  ReaderLamp=1
scene140_keycardreaderlight2  on scene140_keycardreader  ReaderLamp=2
scene140_keycard              on scene140_keycardreader  Card=0
scene140_light1               on scene140  lamp desk  *.4
*/
// Screen 140: the computer that works (142). It lacks a keyboard, and at a strange cable a card reader (141).
#include "director_near.inc"
View(Placed(<1.26,1.50,-.62>, DeskAt), Placed(<1.62,.87,.42>, DeskAt), 66) Neglect(.45, .4)
DirectorOffice() object { DeskEnd }
#declare LampColor = <1,.80,.54>; Gleam(Placed(<2.3,1.6,-.1>, DeskAt), Placed(<1.95,.8,.4>, DeskAt), 1.3, 30)
AirGlow(Placed(<0,.37,-.24>, ComputerAt), .2, <.02,.10,.07>)
Hotspot("scene140Computer", object { ComputerThing })
HotspotGrown("scene140KeycardReaderSlot", union { object { ReaderThing } object { ReaderPlug transform ReaderAt } }, .015)
HotspotGrown("scene140KeyboardSlot", object { KeyboardThing }, .01)
