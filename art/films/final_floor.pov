// A floor on which at last something can land, by the light of one lamp.
#include "kit.inc"
View(<0,1.15,0>, <0,.62,5>, 61.93)
#declare Slabs = FloorTiles(<.22,.20,.16>, <.10,.11,.105>, .52)
#declare Low = OldWall(<.12,.20,.18>) #declare High = OldWall(<.24,.23,.20>)
#declare Plaster = Dado(Low, High, 1.3)
box { <-20,-.1,-2>, <20,0,9.5> texture { Slabs } }
box { <-20,-1,9.4>, <20,9,9.8> texture { Plaster } }
#declare LampColor = Warm;
light_source {
 <-.6,4.2,4.4>,
  rgb <1,.78,.52>*1.5 spotlight point_at <-.1,0,4.6> radius 20 falloff 46 fade_distance 4 fade_power 2 area_light x*.4,
  z*.4, 3, 3 adaptive 0
}
light_source { <6,3,-2>, rgb <.05,.07,.10> shadowless }
