/* bake
scene119
scene119_glowstick  on scene119  Stick=3
*/
// Screen 119: the tray into which the machine drops what was bought.
#include "vending_room.inc"
#declare Tray = Placed((TrayLo+TrayHi)/2*<1,1,0>, SnackAt);
View(Tray+<-.12,.20,-.48>, Tray+<0,-.01,.05>, 56)
VendingRoom()
#declare LampColor = <.62,1,.94>; Shine(Tray+<-.20,.26,-.50>, 1.35, .5) #declare LampColor = PinkLight; Shine(Tray+<.75,.2,-.35>, .5, .5)
Hotspot("scene119Background", box { TrayLo-<.03,.04,.01>, <TrayHi.x+.03,TrayHi.y+.03,0> transform SnackAt })
HotspotGrown("scene119Glowstick", object { Item_glowstick transform { GlowstickAt(3) } transform SnackAt }, .02)
