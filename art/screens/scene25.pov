/* bake
scene25
scene25_fan    on scene25  Blades=1
scene25_grate  on scene25  Grate=1 Blades=1
*/
// Screen 25: on the ladder, before the duct.
#include "train_room.inc"
View(DuctAt+<.62,-.12,-1.95>, DuctAt+<-.04,0,.1>, 62)
// From near the fan's blades are rolled steel, dull with dust: bright ones would mirror the frame in hard patches
#declare DustyBlade = texture {
 pigment {
  average
  pigment_map {
   [1.4 bozo scale <.006,.22,.05> color_map { [.1 rgb <.30,.31,.31>] [.9 rgb <.345,.355,.35>] }]
   [1 function { min(.99,max(0,sqrt(x*x+y*y)/.36+.16*(f_noise3d(x*16,y*16,2)-.5))) }
    color_map { [.12 rgb <.10,.085,.065>] [.42 rgb <.30,.30,.28>] [.82 rgb <.36,.36,.35>] [.97 rgb <.17,.14,.105>] }]
  }
 }
 finish { diffuse .8 specular .35 roughness .07 }
}
#declare DuctFan = union {
 union { cylinder { -z*.045, z*.045, .06 } sphere { 0, .058 scale <1,1,.5> translate -z*.045 } FinePaint(<.42,.09,.04>) }
 cylinder { -z*.085, 0, .017 texture { CastIron } }
 #for (I,0,3)
  intersection {
   sphere { 0, .5 scale <1,1,.06> translate z*.03 }
   sphere { 0, .5 scale <1,1,.06> translate -z*.022 inverse }
   prism {
    cubic_spline -.2, .2, 9, <-.03,.03>, <-.045,.04>, <-.11,.22>, <-.09,.32>, <.02,.335>, <.085,.27>, <.045,.04>, <-.045,.04>, <-.11,.22>
    rotate -x*90
   }
   texture { DustyBlade } rotate y*32 rotate z*90*I
  }
 #end
 scale 1.28 rotate z*20 translate z*.26
}
#if (Blades) // in lamps of its own: the frame's shadow would cut its blades into facets
 light_group {
  #if (LampOn) light_source { DuctAt+<.38,.30,-.30>, rgb <1,.74,.42>*1.15 shadowless fade_distance .42 fade_power 2 } #end
  #if (LampOn) light_source { DuctAt+<-.42,-.36,-.10>, rgb <.35,.68,1>*.55 shadowless fade_distance .35 fade_power 2 } #end
  #if (LampOn) light_source { DuctAt+<.1,.35,1.3>, rgb <.3,.68,1>*.5 shadowless } #end
  object { DuctFan translate DuctAt } global_lights off
 }
 #declare DuctFan = sphere { z*.4, .01 }
#end
TrainRoom()
union { // From near: chips and rust on the frame, and who made it
 object { EdgeWear(1.2, 1.2, 1) translate -z*.1 clipped_by { box { <-.46,-.46,-1>, <.46,.46,1> inverse } } }
 #for (I,0,2) object { Streak(.3, .5, RustStain) translate <-.45+I*.45,-.6,-.03> } #end
 object { Engraving(20, .080, .080) translate <.30,-.555,-.1> }
 translate DuctAt }
Lamps(.2)
#declare LampColor = <1,.74,.42>; Gleam(DuctAt+<.9,.9,-1.1>, DuctAt, 1.7, 50)
#declare LampColor = <.3,.68,1>; Shine(DuctAt+<.1,.2,1.1>, 2.2, .6) Shine(DuctAt+<-1.4,-.5,-1>, .5, 1.2) // daylight, far up the duct
Neglect(.6, .5)
HotspotArea("scene25Fan", DuctAt-<.5,.5,.13>, DuctAt+<.5,.5,0>)
