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
#include "garments.inc"
#include "slumped_coat.inc"
#declare BenchWear = object { BenchWear clipped_by { plane { -x, 3.838 } } }; // from here the saw's cuts show on top alone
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
StorageNear() StorageLights() object { LockerPictures } TarnsPapers() union { object { BoxFinery } object { OnBench } transform BoxAt }
// The long cable of StorageNear() has a plug, and goes on below the bench to its socket
#local A = FloorCable[0]*<1,0,1>; #local B = FloorCable[7]*<1,0,1>; #local Out = vnormalize(FloorCable[0]-FloorCable[1]);
union {
 cylinder { A+y*.018-Out*.03, A+y*.018, .012 }
 cone { A+y*.020, .014, A+y*.022+Out*.03, .024 }
 cylinder { A+y*.022+Out*.03, A+y*.022+Out*.085, .024 }
 Plastic(<.40,.14,.03>*.55)
}
#for (I,-1,1,2) cylinder { A+y*.022+Out*.08+vcross(Out,y)*I*.010, A+y*.022+Out*.115+vcross(Out,y)*I*.010, .0035 texture { Chrome } } #end
object { Tubing(array[6] {B+y*.009,B+<.16,.009,-.08>,B+<.36,.009,-.03>,B+<.58,.009,-.14>,B+<.80,.02,-.10>,B+<.87,.34,-.10>}, .009) Plastic(<.40,.14,.03>) }
object { Block(<-.030,-.05,-.05>, <0,.05,.05>, .008) Bakelite(<.03,.03,.03>) translate <-2.9,.38,6.20> }
union { // the owner of the first locker left in a hurry, without his coat
 object { Block(<.02,1.60,.04>, <.44,1.612,.46>, .002) FinePaint(StoreGrey*.8) } object { AnyTin(9) translate <.14,1.612,.30> }
 object { SlumpedCoat(Linen(<.20,.12,.05>), <.05,.035,.02>) scale <.78,.72,.8> translate <.24,1.52,.44> }
 object { AnyCarton(.30, .24, .28, 2) rotate y*7 translate <.07,.09,.14> }
 translate <-5.56,0,7.26>
}
#if (LampOn) light_source { <-5.1,1.9,4.5>, rgb <.050,.060,.075> shadowless } #end // no corner is quite black
HotspotShape("scene98Boxes", array[4] { <-6.36,2.1,5.4>, <-6.36,2.1,7.4>, <-6.36,0,7.4>, <-6.36,0,5.4> })
HotspotShape("scene98Lockers", array[6] { // the bench stands before two of them
 <-5.56,1.92,7.26>, <-3.2,1.92,7.26>, <-3.2,1.05,7.26>, <-3.9,1.05,7.26>, <-3.9,0,7.26>, <-5.56,0,7.26>
})
Hotspot("scene98to128", object { GoodLocker transform LockerAt })
HotspotGrown("scene98to129", object { ToolBox transform BoxAt }, .01)
Hotspot("scene98Tools", object { ToolWall })
Hotspot("scene98ToolBoxLid", object { ToolLid translate <0,0,-BoxSize.z> rotate x*104 translate <0,BoxSize.y,BoxSize.z> transform BoxAt }) // open
HotspotArea("scene98Coil", <-6.26,1.30,7.7>, <-5.84,1.82,7.8>)
HotspotArea("scene98ShutLocker", <-5.10,0,7.26>, <-4.64,1.92,7.261>)
HotspotArea("scene98ShutLockers", <-4.18,1.05,7.26>, <-3.2,1.92,7.261>) // above the bench
HotspotGrown("scene98Unfinished", object { Unfinished }, .005)
