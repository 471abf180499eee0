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
#include "director_tied.inc"
#include "director_far.inc"
View(Placed(<.90,1.66,-1.52>, DeskAt), Placed(<.94,.70,.20>, DeskAt), 68)
Neglect(.35, .8) LightPool(Placed(<.92,.80,.28>, DeskAt), 1.0, <1.12,1.08,1.03>, <.85,.88,1.10>)
#declare FallenChair = object { FallenChair translate <1.0,0,-1.6> } // it lies behind whoever stands here
DirectorOffice() object { DeskEnd } object { FloorShards } object { UnderTheDesk }
// what the green leather gives back
#declare LampColor = <1,.66,.34>;
Called("desk")
#if (LampOn)
 light_source { Placed(<.80,1.15,-.75>, DeskAt), rgb LampColor*.45 shadowless fade_distance .8 fade_power 2 }
#end
LampDone()
Hotspot("scene138Documents", object { ArtifactPapers })
Hotspot("scene138BrokenComputer", object { SmashedComputer transform SmashedAt })
HotspotGrown("scene138to139", box { DrawerLo, DrawerHi transform DeskAt }, .012)
Hotspot("scene138to140", union { object { ComputerThing } box { <-.225,0,-.08>, <.225,.0012,.08> transform KeyboardAt } object { ReaderThing } })
