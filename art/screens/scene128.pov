/* bake
scene128
scene128_padlock         on scene128  Locked=1
scene128_lockeropen      on scene128  Opened=1
scene128_lockingpliers   on scene128_lockeropen  Pliers=1
*/
// Screen 128: the locker with the good padlock.
#include "kit.inc"
#include "storage_near.inc"
View(<-4.62,1.42,6.08>, <-4.36,1.14,7.26>, 60)
Neglect(.65, .5) LightPool(Placed(LockerHasp, LockerAt), .62, <1.18,1.12,1.04>, <.50,.60,.85>)
StorageNear() StorageLights()
object { LockerPictures }
#declare LampColor = <1,.80,.55>; Shine(<-3.85,1.6,6.65>, .6, .6)
Hotspot("scene128Locker", object { GoodLocker transform LockerAt })
HotspotGrown("scene128Padlock", object { GoodPadlock transform LockerAt }, .02)
HotspotGrown("scene128LockingPliers", object { PliersThing transform LockerAt }, .015)
