/* bake
scene143
scene143_fuse  on scene143  SpareFuse=1
*/
// Screen 143: the dead fuse box from near. One of its fuses is whole.
#declare BoxOpen = 1;
#include "kit.inc"
#include "items/electric.inc"
#include "dark_hall.inc"
#declare Middle = Placed(<.31,.34,-.1>, DeadBoxAt);
View(Middle+<.10,.07,-1.0>, Middle, 58)
DarkHall()
StickLight(Middle+<.42,.34,-.62>, .8, Middle+<-.5,.5,-1.4>)
Hotspot("scene143FuseArray", object { box { <0,0,-.2>, <.62,.7,0> } transform DeadBoxAt })
HotspotGrown("scene143Fuse", object { SpareFuseThing transform DeadBoxAt }, .02)
