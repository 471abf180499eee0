/* bake
scene139_closed
scene139_ziptie    on scene139_closed  Ties=1
scene139_open      Drawer=1
scene139_keyboard  on scene139_open  Stored=1
*/
// Screen 139: the drawer that somebody tied to the desk.
#declare VillageGlow = 0;
#include "director.inc"
View(Placed(<.34,1.44,-.78>, DeskAt), Placed(<.375,.575,-.12>, DeskAt), 50)
DirectorOffice()
#declare LampColor = <1,.80,.55>; Shine(Placed(<-.25,1.5,-1.0>, DeskAt), 1.1, .9)
Hotspot("scene139Keyboard", object { StoredThing })
HotspotGrown("scene139Drawer", box { DrawerLo, DrawerHi transform DeskAt }, .01)
HotspotGrown("scene139Ziptie", object { ZipTies }, .012)
