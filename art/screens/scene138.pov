/* bake
scene138
scene138_ziptie              on scene138  Ties=1
scene138_draweropen          on scene138  Drawer=1
scene138_stored              on scene138_draweropen  Stored=1
scene138_keyboard            on scene138  Keyboard=1
scene138_keycardreader       on scene138  Reader=1
scene138_keycardreaderlight  on scene138_keycardreader  ReaderLamp=1
scene138_keycard             on scene138_keycardreader  ReaderLamp=2 Card=0
scene138_light1              on scene138  lamp desk     *.4
scene138_light2              on scene138  lamp motto    *.5
*/
// Screen 138: his desk: papers on the Artifact, a smashed computer and one that works (140), and a drawer tied shut (139).
#declare VillageGlow = 0;
#include "director.inc"
View(Placed(<.90,1.66,-1.52>, DeskAt), Placed(<.94,.70,.20>, DeskAt), 68)
DirectorOffice()
Hotspot("scene138Documents", object { ArtifactPapers })
Hotspot("scene138BrokenComputer", object { SmashedComputer transform SmashedAt })
HotspotGrown("scene138to139", box { DrawerLo, DrawerHi transform DeskAt }, .012)
Hotspot("scene138to140", union { object { ComputerThing } object { KeyboardPlace } object { ReaderThing } })
