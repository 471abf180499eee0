/* bake
scene118
scene118_coin    on scene118  Quarter=1
scene118_sign_*  on scene118  ReturnWords=1
*/
// Screen 118: the coin return.
#include "vending_room.inc"
#declare Cup = Placed(CupAt, SnackAt);
View(Cup+<-.07,.12,-.33>, Cup+<0,.020,0>, 48)
VendingRoom()
#declare LampColor = <1,.86,.66>; Shine(Cup+<-.16,.20,-.36>, 1.25, .45) #declare LampColor = PinkLight; Shine(Cup+<.5,.1,-.3>, .4, .4)
Hotspot("scene118Label", object { ReturnPlate transform SnackAt })
HotspotGrown("scene118Coin", object { QuarterThing transform SnackAt }, .03)
