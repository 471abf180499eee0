/* bake
folder scenes/scene326_assets
scene326
*/
// Screen 326: the lock of the floor hatch, seen from above. The game lights its rings and lines.
#include "steam.inc"
View(<0,0,-1.98>, <0,0,0>, 66)
union {
 difference { cylinder { 0, z*.2, 3 } cylinder { -z, z*.1, .70 } texture { HatchIron } texture { Scratches } }
 torus { .72,.030 rotate x*90 texture { Zinc } } object { HatchLock translate z*.03 }
 #for (I,0,17) #if (I!=5 & I!=12) sphere { vrotate(<0,.95,0>,z*(I*20+10)), .026 scale <1,1,.6> texture { Chrome } } #end #end
 #for (S,-1,1,2) cylinder { <S*.30-.12,.80,-.03>, <S*.30+.12,.80,-.03>, .045 texture { Chrome } } #end
 torus { 1.18,.05 rotate x*90 texture { Zinc } } difference { cylinder { -z*.003, 0, 1.55 } cylinder { -z, z, 1.25 } Hazard(.26) }
 disc { -z*.002, z, .80, .70 pigment { granite scale .10 color_map { [.4 rgbt <.6,.82,.95,1>] [.9 rgbt <.6,.80,.92,.5>] } } finish { diffuse .9 } no_shadow } // the cold comes through
 object { Engraving(18, .22, .22) translate <.98,-.34,-.004> }
 object { HatchBadge(.22) Plastic(<.66,.44,.07>) translate <-.98,-.34,-.004> } }
CloseUpLight(<1,.90,.80>, 1.15)
#for (N,1,15) Hotspot(concat("node_",str(N,0,0)), cylinder { -z*.001, 0, .075 translate HatchRingOf(N)+z*.02 }) #end
