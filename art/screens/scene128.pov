/* bake
scene128
scene128_padlock         on scene128  Locked=1
scene128_lockeropen      on scene128  Opened=1
scene128_lockingpliers   on scene128_lockeropen  Pliers=1
*/
// Screen 128: the locker with the good padlock.
#include "kit.inc"
// From so near rust creeps under the paint, lifts its edge and bleeds
#undef FinePaint
#macro FinePaint(C)
 texture { pigment { bozo turbulence 1 octaves 8 lambda 2.3 omega .6 scale <.11,.17,.11> pigment_map {
   [.70 bozo turbulence .6 octaves 6 scale <.10,.22,.10> color_map { [.15 rgb C*.74] [.5 rgb C] [.9 rgb C*1.14] }]
   [.715 rgb C*1.35] [.722 rgb C*.35] [.75 granite scale .015 color_map {
    [.2 rgb <.07,.035,.02>] [.8 rgb <.20,.085,.035>]
   } ] [.86 granite scale .02 color_map { [.2 rgb <.11,.05,.025>] [.8 rgb <.34,.15,.055>] }]
   } translate Patch*<3.1,1.7,2.3> }
  normal { average normal_map { [1 bumps .08 scale .004] [1 bumps .10 scale <.07,.16,.07>] } }
  finish { diffuse .78 specular .45 roughness .02 reflection .012 }
  }
 texture {
  pigment {
   function { .55*f_noise3d(x*80,y*1.6,Patch)+.45*f_noise3d(x*12,y*2.3,Patch+4) }
   color_map { [.56 rgbt <.20,.09,.035,1>] [.80 rgbt <.17,.075,.03,.42>] }
  }
  finish { diffuse .8 }
 }
#end
#include "storage_near.inc"
View(<-4.62,1.42,6.08>, <-4.36,1.14,7.26>, 60)
Neglect(.75, .5) LightPool(Placed(LockerHasp, LockerAt), .44, <1.34,1.22,1.06>, <.34,.44,.70>)
StorageNear() StorageLamp(.8)
object { LockerPictures }
#declare LampColor = <1,.78,.50>; Gleam(<-4.52,1.98,6.32>, Placed(LockerHasp, LockerAt), 1.2, 40) // rakes over dents and chips
#declare LampColor = <.45,.66,1>; Shine(<-5.3,.8,6.3>, .34, .6)
Hotspot("scene128Locker", object { GoodLocker transform LockerAt })
HotspotGrown("scene128Padlock", object { GoodPadlock transform LockerAt }, .02)
HotspotGrown("scene128LockingPliers", object { PliersThing transform LockerAt }, .015)
