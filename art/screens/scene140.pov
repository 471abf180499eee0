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
#declare VillageGlow = 0;
#include "director.inc"
View(Placed(<1.50,1.56,-.60>, DeskAt), Placed(<1.60,.90,.36>, DeskAt), 60)
DirectorOffice()
Hotspot("scene140Computer", object { ComputerThing })
HotspotGrown("scene140KeycardReaderSlot", union { object { ReaderThing } object { ReaderPlug transform ReaderAt } }, .015)
HotspotGrown("scene140KeyboardSlot", object { KeyboardThing }, .01)
