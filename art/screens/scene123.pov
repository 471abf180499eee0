/* bake
scene123
scene123_glowstick  on scene123  Stick=1
*/
// Screen 123: slot B4, and what somebody put there among the snacks.
#include "vending_room.inc"
#declare Slot = Placed(SlotAt(1,4)+<0,.088,0>, SnackAt);
View(Slot+<-.07,.05,-.52>, Slot, 56)
VendingRoom() VendingLights()
HotspotGrown("scene123Glowstick", object { Item_glowstick transform { GlowstickAt(1) } transform SnackAt }, .03)
