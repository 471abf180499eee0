/* bake
scene141                Reader=1
scene141_orangelight    on scene141  ReaderLamp=1
scene141_greenlight     on scene141  ReaderLamp=2
scene141_keycard_sheet  on scene141  sprite 15 300x330  Card=0..1
*/
// Screen 141: the card reader. A card goes in from above.
#declare VillageGlow = 0;
#include "director.inc"
View(Placed(<-.07,.235,-.37>, ReaderAt), Placed(<-.005,.080,-.03>, ReaderAt), 46)
DirectorOffice()
#declare LampColor = <1,.80,.55>; Shine(Placed(<-.25,.55,-.55>, ReaderAt), .75, .6)
Hotspot("scene141_keycard_sheet", box { <-.060,.030,-.0615>, <.060,.19,-.060> transform ReaderAt })
Hotspot("scene141KeycardReader", object { ReaderThing })
HotspotGrown("scene141KeycardSlot", box { <-.05,.028,-.07>, <.05,.105,-.05> transform ReaderAt }, .01)
