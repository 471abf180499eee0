/* bake
scene98
scene98_padlock          on scene98  Locked=1
scene98_lockeropen       on scene98  Opened=1
scene98_lockingpliers    on scene98_lockeropen  Pliers=1
scene98_toolboxopen      on scene98  Toolbox=1
scene98_light1           on scene98  lamp bench *.4
scene98_light2           on scene98  lamp tube *.4
*/
// Screen 98: the storage room with its one good locker (128) and the yellow toolbox (129).
#include "kit.inc"
#include "storage_near.inc"
#include "toolbox_near.inc"
#include "cloth.inc"
#undef Wide // long shadows on a pale floor need more points
#macro Wide(A, B, N, M)
 #if (!Glance)
  #if (M>1)
   area_light A, B, 9, 9 adaptive 0
   #if (!Plain) jitter #end circular orient
  #else
   area_light A, B, 33, 1 adaptive 2
  #end
 #end
#end
View(<-5.02,1.58,4.22>, <-4.36,.98,7.2>, 88)
Neglect(.65, 1) LightPool(<-4.1,1.1,6.7>, 1.9, <1.15,1.10,1.03>, <.48,.58,.82>)
StorageNear() StorageLights() object { LockerPictures } object { BoxFinery transform BoxAt }
union { // the owner of the first locker left in a hurry, without his coat
 object { Block(<.02,1.60,.04>, <.44,1.612,.46>, .002) FinePaint(StoreGrey*.8) } object { AnyTin(9) translate <.14,1.612,.30> }
 object { HungCoat(.74, 1) CoatStuff(<.20,.12,.05>) scale <.82,1,.8> translate <.24,1.52,.44> }
 object { AnyCarton(.30, .24, .28, 2) rotate y*7 translate <.07,.09,.14> }
 translate <-5.56,0,7.26>
}
#if (LampOn) light_source { <-5.1,1.9,4.5>, rgb <.050,.060,.075> shadowless } #end // no corner is quite black
Hotspot("scene98Boxes", object { Shelves })
HotspotArea("scene98Lockers", <-5.56,0,7.26>, <-3.2,1.92,7.3>)
Hotspot("scene98to128", object { GoodLocker transform LockerAt })
HotspotGrown("scene98to129", object { ToolBox transform BoxAt }, .01)
Hotspot("scene98Tools", object { ToolWall })
Hotspot("scene98ToolBoxLid", object { ToolLid translate <0,0,-BoxSize.z> rotate x*104 translate <0,BoxSize.y,BoxSize.z> transform BoxAt }) // open
