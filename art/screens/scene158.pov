/* bake
scene158
*/
// Screen 158: bay 3.
#declare HardShadows = 0;
#declare OilPools = 1;
#include "bays_near.inc"
#include "mains_near.inc"
#include "oil_sheen.inc"
View(BayAt[3]+<2.2,1.55,-.7>, BayAt[3]+<1.05,.23,2.4>, 62)
Bays() BayPool(3) object { MainsFeet } NeckArm(3)
Sheen(BayAt[3]+<.715,.0050,1.25>, .066, .013, -12) Sheen(BayAt[3]+<.735,.0052,1.205>, .036, .006, -12)
union { // the lunch box was never emptied: its rolled edges, its lid's rim and two clasps
 union {
  #for (S,-1,1,2) cylinder { <-.116,.076,S*.068>, <.116,.076,S*.068>, .0042 } cylinder { <S*.118,.076,-.066>, <S*.118,.076,.066>, .0042 }
   #for (T,-1,1,2) sphere { <S*.117,.076,T*.067>, .0046 } #end #end
  union {
   #for (S,0,1) object { Block(<-.120,S*.128,-.020>, <.120,S*.128+.007,.002>, .003) }
    object { Block(<-.120+S*.233,0,-.020>, <-.113+S*.233,.135,.002>, .003) } #end
   rotate x*14 translate <0,.074,.066>
  }
  Enamelled(<.20,.26,.23>)
 }
 #for (S,-1,1,2) object { Block(<S*.065-.012,.045,-.078>, <S*.065+.012,.085,-.068>, .003) texture { Chrome } } #end
 rotate -y*10 translate x*.35 scale 1.2 translate BayAt[3]+<.16,0,3.3>
}
union { // the bucket's bottom lies deep in its rim, and was pressed in twice
 torus { .1075,.0055 translate y*.2640 } torus { .070,.0030 translate y*.2620 }
 texture { Steel } no_shadow translate BayAt[3]+<.24,0,1.38>
}
disc { // and its shadow is soft
 0, y, 1 pigment { spherical color_map { [0 rgbt <.008,.008,.010,1>] [.35 rgbt <.008,.008,.010,.55>] [.8 rgbt <.008,.008,.010,.12>] } }
 scale <.66,1,.30> rotate y*38 translate BayAt[3]+<-.04,.0036,1.58> hollow no_shadow #if (Far) no_image #end
}
#if (LampOn) // the lamp burns before the pipe, and warms it, the ledge and the wall
 light_source {
  NeckLampAt(3)+<0,.05,-.62>, rgb <1,.70,.40>*2.6 shadowless spotlight point_at NeckLampAt(3)+<0,-.42,.55> radius 8 falloff 48 fade_distance .8 fade_power 2
 }
#end
HotspotArea("scene158Lunch", BayAt[3]+<-.1,0,2.1>, BayAt[3]+<.75,.65,3.4>)
