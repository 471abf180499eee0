/* bake
scene128
scene128_padlock         on scene128  Locked=1
scene128_lockeropen      on scene128  Opened=1
scene128_lockingpliers   on scene128_lockeropen  Pliers=1
*/
// Screen 128: the locker with the good padlock.
#include "kit.inc"
#include "storage.inc"
View(<-4.52,1.40,6.02>, <-4.38,1.07,7.26>, 60)
Storage() StorageLights()
#declare LampColor = <1,.80,.55>; Shine(<-4.55,1.75,6.3>, .35, .6)
Hotspot("scene128Locker", object { GoodLocker transform LockerAt })
HotspotGrown("scene128Padlock", object { GoodPadlock transform LockerAt }, .02)
HotspotGrown("scene128LockingPliers", object { PliersThing transform LockerAt }, .015)
